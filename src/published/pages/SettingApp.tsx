/*
 * Lays out the app settings from the shared settings rows: login, push switches with their
 * explanation, version and licences. Switches get no value or handler from this page, so it
 * neither reads nor saves a setting.
 */
import Switch from '@/components/controls/Switch';
import { Description, Hr, Row } from '@/components/settings/Row';

import { Words } from '../kit/basics';
import { Page } from '../kit/Page';

/**
 * Stands in as a handler that does nothing for the rows and the update text given an onPress.
 */
const nothing = () => undefined;

/**
 * The version text reuses Description as a row's item, with its margins set to zero there.
 */
export default function SettingApp() {
  return (
    <Page>
      <Row title="로그인 설정" disclosure onPress={nothing} />
      <Hr height={10} />
      <Row title="푸시 수신 설정" leftItem={<Switch />} />
      <Row title="기본정보" leftItem={<Switch />} />
      <Description
        description={'옐루옐루 알림 수신 동의하시면\n수업진행와 관련한 다양한 정보를 받아보실 수 있습니다.'}
      />
      <Description
        description={
          ' * 정보성 푸시 알림은 위 설정 여부와는 무관하게 받을 수 있습니다.\n기기의 알림 설정은 휴대폰 설정 > 애플리케이션 > 옐루옐루 > 알림에서 변경할 수 있습니다.'
        }
      />
      <Hr />
      <Row
        title="버전정보"
        leftItem={<Description description="버전 1.1.1" style={{ marginBottom: 0, marginHorizontal: 0 }} />}
      />
      <Description
        onPress={nothing}
        description={<Words look={['font12', 'textMain']}>버전을 업데이트 해주세요.</Words>}
      />
      <Hr />
      <Row title="오픈소스 라이선스 확인하기" onPress={nothing} />
    </Page>
  );
}
