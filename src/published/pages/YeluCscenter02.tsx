/*
 * Lays out the inquiry form of the help centre: type, title, text and pictures, then the send
 * button. It uses the same tab labels as YeluCscenter01 but passes active as 1. Nothing typed is
 * collected by this page.
 */
import { Page, HorizontalScroll } from '../kit/Page';
import { Tabs } from '../kit/bars';
import { Box, Pic, Tap, Words } from '../kit/basics';
import { FullButton } from '../kit/buttons';
import { Dropdown, Field, Label, PhotoSlots, TextArea } from '../kit/fields';

/**
 * Each text is its own key, so the lines must differ.
 */
const guides = [
  '* JPEG, JPG, PNG만 첨부 가능하고 최대 100MB까지 등록 가능합니다. ',
  '* 이미지는 최대 10장까지 첨부 가능합니다.',
];

/**
 * The counter shows the literals 74 and /4000; it is not computed from the text entered.
 */
export default function YeluCscenter02() {
  return (
    <Page padded top={<Tabs labels={['FAQ', '1:1 문의']} active={1} />}>
      <Tap row look="btnBorder" style={{ alignSelf: 'flex-end', gap: 8, marginBottom: 20, padding: 10 }}>
        <Words>나의 문의내역</Words>
        <Pic name="icon_arrow_back" />
      </Tap>
      <Label required>문의 유형</Label>
      <Dropdown text="선택" style={{ marginBottom: 24 }} />
      <Field label="제목" required placeholder="입력하세요" />
      <Label required>내용</Label>
      <TextArea placeholder="내용을 입력해주세요.(최대 4000자)" count={['74', '/4000']} />
      <Box style={{ height: 24 }} />
      <Label>이미지 첨부</Label>
      <HorizontalScroll>
        <PhotoSlots />
      </HorizontalScroll>
      <Box style={{ gap: 4, marginTop: 12, marginBottom: 40 }}>
        {guides.map((guide) => (
          <Words key={guide} look={['small', 'textGray8']}>
            {guide}
          </Words>
        ))}
      </Box>
      <FullButton label="문의하기" />
    </Page>
  );
}
