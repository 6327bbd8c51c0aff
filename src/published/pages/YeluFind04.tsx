/*
 * Fills the finder's second tab with found teachers and puts a customer-centre call button beneath
 * them for the case where nobody can be booked.
 */
import { Box, Pic, Tap, Words } from '../kit/basics';
import { FinderPage, FoundTeacher } from '../kit/finder';

/**
 * subjects and comment are optional on FoundTeacher: the second teacher passes neither, the third
 * only subjects. The line breaks in the texts need string expressions, since JSX text would
 * collapse them.
 */
export default function YeluFind04() {
  return (
    <FinderPage
      tab={1}
      bottom={
        <Box look="bgWhite" style={{ gap: 14, padding: 20 }}>
          <Words look={['small', 'textGray8']} style={{ textAlign: 'center' }}>
            {'옐루홈 예약가능한 선생님이 없는 경우,\n고객센터로 문의해주세요.'}
          </Words>
          <Tap row look={['btnFull', 'bgMain']} style={{ gap: 8 }}>
            <Pic name="ic_call_cs" />
            <Words look={['btnFullText', 'textWhite']}>고객센터 전화하기</Words>
          </Tap>
        </Box>
      }
    >
      <FoundTeacher
        nick="콩콩쌤"
        name="이하나"
        subjects={['음악']}
        comment={'안녕하세요!\n아이들과 함께 신나게 노래하고 노는 콩콩쌤이에요~'}
      />
      <FoundTeacher nick="통통쌤" name="박두리" />
      <FoundTeacher nick="콩콩쌤" name="정세미" subjects={['음악', '미술']} />
    </FinderPage>
  );
}
