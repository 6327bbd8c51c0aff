import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { DeepLinkUrl } from '@/base/settings';
import { openRoutes } from '@/navigation/openRoutes';
import { pushService } from '@/platform/push.web';

import { calls, choose, control, current, goBack, open, press, start, type } from './testing';

/** Taps a push message, then the newest notification, which leads there. */
async function followPush(path: string) {
  await control('patch', {
    table: 'notifications',
    key: 25,
    values: { mssageSj: '새 댓글', linkTy: 'A', linkAdres: `${DeepLinkUrl}${path}` },
  });
  act(() => pushService.open({}));
  fireEvent.press(await screen.findByText('새 댓글'));
}

test('an article that is being written stays below the change of another one', async () => {
  await start('parent');
  await open('Community');
  await press('글쓰기');
  await choose('카테고리 선택', '책이야기');
  type('제목 입력', '새 글');
  type('내용 입력', '아직 쓰는 중이에요.');

  await followPush('/CommunityArticleDetail/2431/Common');
  await screen.findByText(/신문지 찢기/);
  fireEvent.press(screen.getAllByRole('button', { name: '더보기' }).at(-1)!);
  fireEvent.press(await screen.findByText('게시물 수정'));
  await waitFor(() => expect(current()).toBe('CommunityArticleWrite'));
  await screen.findByDisplayValue('숲속 체육 다녀왔어요');
  await press('완료');
  await waitFor(async () => expect(await calls('/v1/bbs/modify')).toMatchObject([{ bbsSj: '숲속 체육 다녀왔어요' }]));
  await waitFor(() => expect(current()).toBe('CommunityArticleDetail'));

  await goBack();
  await goBack();
  expect(openRoutes().at(-1)?.name).toBe('CommunityArticleWrite');
  await press('완료');
  await waitFor(async () => expect(await calls('/v1/bbs/save')).toMatchObject([{ bbsSj: '새 글' }]));
});
