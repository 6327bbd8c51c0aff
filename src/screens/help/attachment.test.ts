import { storedName } from './attachment';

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
