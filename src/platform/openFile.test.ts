import { Share } from 'react-native';

import { openFile } from './openFile';

test('on an iPhone, a share sheet that never tells how it was closed keeps nobody waiting', async () => {
  const share = jest.spyOn(Share, 'share').mockReturnValue(new Promise(() => undefined));
  await openFile('file:///cache/1.pdf');
  expect(share).toHaveBeenCalledWith({ url: 'file:///cache/1.pdf' });
});
