/*
 * Shows a single review in full: a large photo first, then badge and writer, text, keywords and
 * the reply.
 */
import { Page } from '../kit/Page';
import { Box } from '../kit/basics';
import { ReviewText, sampleReply } from '../kit/booking';
import { Reply } from '../kit/cards';
import { Flag } from '../kit/labels';
import { BigPhoto, Keywords, Writer } from '../kit/reviews';

/**
 * The reply text is the sample joined to itself, which gives the card a longer text to wrap.
 */
export default function YeluFind10_1() {
  return (
    <Page>
      <BigPhoto />
      <Box style={{ gap: 14, padding: 20 }}>
        <Box spread>
          <Flag kind="best">Best</Flag>
          <Writer />
        </Box>
        <ReviewText />
        <Keywords wrap />
        <Reply text={sampleReply + sampleReply} date="2022.03.02" />
      </Box>
    </Page>
  );
}
