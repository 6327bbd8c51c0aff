/*
 * Confirms that an inquiry was sent and tells the member where to find it, under the same tabs as
 * the form.
 */
import { Page } from '../kit/Page';
import { Tabs } from '../kit/bars';
import { Box, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { RoundPicture } from '../kit/cards';

/**
 * The line breaks are written inside the strings because JSX would fold plain ones. The coloured
 * path is nested text, so it flows within the centred message.
 */
export default function YeluCscenter03() {
  return (
    <Page padded top={<Tabs labels={['FAQ', '1:1 문의']} active={1} />}>
      <Box style={{ alignItems: 'center', gap: 24, paddingTop: 70 }}>
        <RoundPicture name="img_character_small_1" picture={[90, 100]} />
        <Words look="large" style={{ textAlign: 'center' }}>
          {'1:1 문의가 완료되었습니다\n\n고객님의 문의는\n'}
          <Words look={['h2n', 'textMain', 'textUnderline']}>{'[MY 옐루] > [활동&문의] > [1:1문의 내역] 에서'}</Words>
          {'\n확인 가능합니다'}
        </Words>
        <FullButton label="문의하기" style={{ alignSelf: 'stretch', marginTop: 20, marginHorizontal: 20 }} />
      </Box>
    </Page>
  );
}
