import Toast from '@/components/overlays/Toast';
import * as download from '@/platform/download';
import * as files from '@/platform/openFile';

import { openAttachment, storedName } from './attachment';

test.each([
  [{ orgFileNm: '안내.pdf' }, '안내.pdf.pdf'],
  [{ orgFileNm: '공지.PDF' }, '공지.PDF.pdf'],
  [{ orgFileNm: '../../databases/auth.db' }, 'auth.db.db'],
  [{ orgFileNm: 'C:\\문서\\준비물 50%.hwp' }, '준비물 50_.hwp.hwp'],
  [{ orgFileNm: '..' }, '_'],
  [{ orgFileNm: '안내' }, '안내'],
  [{ filePath: 'https://files.example/a/guide.pdf' }, 'guide.pdf'],
])('%j is saved as %s', (file, name) => {
  expect(storedName(file)).toBe(name);
});

test('a file that no application opens is told as such, not as one to try again', async () => {
  jest.spyOn(download, 'downloadFile').mockResolvedValue({ path: 'file:///cache/1.hwp' });
  jest.spyOn(files, 'openFile').mockRejectedValue(new Error('No Activity found to handle Intent'));
  const toast = jest.spyOn(Toast, 'show').mockReturnValue(undefined);
  await openAttachment({ fileNo: 1, orgFileNm: '안내.hwp', filePath: 'https://files.test/1' });
  expect(toast).toHaveBeenCalledWith('이 파일을 열 수 있는 앱이 없습니다.');
});
