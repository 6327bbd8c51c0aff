import { colors } from '@/components/look/theme';

import { VerticalLine, Box, Pic, HorizontalLine, Tap, Words } from './basics';

/** The company's details at the end of a page. */
export function Footer() {
  return (
    <Box look="bgGrayF" style={{ borderTopWidth: 1, borderColor: colors.grayD }}>
      <Box row style={{ paddingHorizontal: 20, paddingVertical: 16 }}>
        {['개인정보처리방침', '이용약관', 'FAQ'].map((label, index) => (
          <Box key={label} row>
            {index > 0 && <VerticalLine gap={12} />}
            <Tap>
              <Words>{label}</Words>
            </Tap>
          </Box>
        ))}
      </Box>
      <HorizontalLine />
      <Box style={{ gap: 6, padding: 20 }}>
        <Words>고객센터</Words>
        <Tap>
          <Words look={['font22', 'bold']}>1588-0000</Words>
        </Tap>
        {['평일 09:00~17:00\u00a0\u00a0\u00a0\u00a0점심시간 12:00~13:00', '토,일, 공휴일 휴무'].map((line) => (
          <Words key={line} look="font12" style={{ opacity: 0.8 }}>
            {line}
          </Words>
        ))}
        <Box row style={{ position: 'absolute', top: 20, right: 20, gap: 10 }}>
          {(['ic_insta_white', 'ic_youtube_white'] as const).map((name) => (
            <Tap
              key={name}
              label={name === 'ic_insta_white' ? '인스타그램' : '유튜브'}
              look="center"
              style={{ width: 40, height: 40, borderRadius: 20, backgroundColor: 'rgba(136,136,136,0.8)' }}
            >
              <Pic name={name} />
            </Tap>
          ))}
        </Box>
        <Tap row style={{ gap: 8, marginTop: 14, marginBottom: 4 }}>
          <Words>사업자정보</Words>
          <Pic name="ic_arrow_b_5" turn={180} />
        </Tap>
        {[
          '㈜옐루옐루',
          '대표이사 : 김옐루',
          '사업자 등록번호 : 000-00-00000',
          '주소 : 서울특별시 옐루구 놀이로 1, 옐루빌딩 3층',
        ].map((line) => (
          <Words key={line} look={['font12', 'textGray8']}>
            {line}
          </Words>
        ))}
        <Words look={['h5', 'textGrayA', 'mT10']}>Copyright YELUYELU. All rights reserved.</Words>
      </Box>
    </Box>
  );
}
