import { Box, Pic, PlusSign, Tap, Words } from './basics';
import { Card, Photo, Reply, TeacherName } from './cards';
import { Chip, Flag, Subjects } from './labels';
import { Keywords, Writer } from './reviews';

/** The heading of one step, with its number. */
export const StepHead = ({ title, step, of }: { title: string; step: number; of: number }) => (
  <Box spread style={{ alignItems: 'flex-start', marginBottom: 24 }}>
    <Words look="textBlack26" style={{ flex: 1, fontSize: 24 }}>
      {title}
    </Words>
    <Words look={['h1', 'textBlack26']}>
      {step}
      <Words look={['h1', 'thin', 'textGray8']}>/{of}</Words>
    </Words>
  </Box>
);

/** The card of a teacher who gives classes at the family's home. */
export const HomeTeacher = ({ play, greeting }: { play?: boolean; greeting?: string }) => (
  <Card flat>
    <Box row style={{ gap: 16 }}>
      <Photo play={play} />
      <Box style={{ flex: 1, alignItems: 'flex-start', gap: 8 }}>
        <TeacherName />
        <Chip>음악</Chip>
      </Box>
      <Box row style={{ alignSelf: 'flex-start', gap: 4 }}>
        <Pic name="ic_like" size={[12.2, 10.8]} />
        <Words look={['font12', 'textGray8']}>1,800</Words>
      </Box>
    </Box>
    {greeting && (
      <Box look="bgGrayF" style={{ marginTop: 14, padding: 14, borderRadius: 6 }}>
        <Words look="small" style={{ textAlign: 'center' }}>
          {greeting}
        </Words>
      </Box>
    )}
  </Card>
);

type ChildRowProps = { photo?: 'logo' | 'sample04'; button?: string };

/** A child's card. With a button, the card itself can be pressed, too. */
export const ChildRow = ({ photo = 'sample04', button }: ChildRowProps) => {
  const Child = button ? Tap : Box;
  return (
    <Card row flat={!button} style={{ marginBottom: 10, padding: 0 }}>
      <Child row style={{ flex: 1, gap: 16, padding: 16 }}>
        <Photo name={photo} />
        <Box style={{ flex: 1, gap: 4 }}>
          <Words look="h2n">김하늘</Words>
          <Words look={['small', 'textGray8']}>2019.03.30 / 36개월 남아</Words>
        </Box>
      </Child>
      {button && (
        <Tap reach={10} look="center" style={{ height: 23, marginRight: 16, paddingHorizontal: 8, borderWidth: 1 }}>
          <Words look="font12">{button}</Words>
        </Tap>
      )}
    </Card>
  );
};

export const AddChild = () => (
  <Tap row look={['btnFull', 'btnBorder']} style={{ gap: 10 }}>
    <Words look="btnFullText">자녀정보 추가</Words>
    <PlusSign size={14} />
  </Tap>
);

type TeacherProps = { play?: boolean; subjects?: boolean; flag?: string };

export const Teacher = ({ play, subjects, flag }: TeacherProps) => (
  <Box row style={{ gap: 16 }}>
    <Photo play={play} />
    <Box style={{ flex: 1, gap: 8 }}>
      <Box spread style={{ flexWrap: 'wrap', gap: 6 }}>
        <TeacherName />
        {flag && <Flag>{flag}</Flag>}
      </Box>
      {subjects && <Subjects />}
    </Box>
  </Box>
);

export const sampleReply =
  '옐루옐루 수업에 함께해주셔서 진심으로 감사합니다. 다음 학기에도 더 즐거운 놀이 수업으로 만나요. ';

export const ReviewText = () => (
  <>
    <Words look="h1">아이가 매주 기다리는 수업이에요!</Words>
    <Words look="textGray8" style={{ lineHeight: 21 }}>
      낯을 많이 가리는 아이라 걱정했는데 선생님께서 먼저 눈을 맞추고 기다려주셔서 둘째 주부터는 웃으면서 들어갔어요.
      교구가 매번 달라서 지루할 틈이 없고 집에 와서도 배운 노래를 따라 부릅니다. 집에서는 선생님 얘기만 합니다. 다음
      학기에도 꼭 다시 신청할 거예요. 정말 추천합니다!
    </Words>
  </>
);

export const TeacherReview = ({ pressable }: { pressable?: boolean }) => (
  <Box style={{ gap: 12, paddingVertical: 20 }}>
    <Flag kind="best">Best</Flag>
    <Writer look="textBlack" />
    <ReviewText />
    <Box style={{ marginRight: -20 }}>
      <Keywords pressable={pressable} />
    </Box>
    <Reply text={sampleReply} date="2022.03.02" />
  </Box>
);
