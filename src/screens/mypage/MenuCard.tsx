import { Image, StyleSheet, View } from 'react-native';

import { CollapsibleSection } from '@/components/controls/CollapsibleSection';
import { Images } from '@/components/look/images';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';
import { openByName } from '@/navigation/openByName';
import type { RouteName } from '@/navigation/routes';

type MenuSection = {
  mainTitle: string;
  /** If false, the title itself opens the section's only entry. */
  isCollapsible: boolean;
  menuItems: readonly { title: string; route: RouteName; routeParams: object }[];
};

const item = (title: string, route: RouteName) => ({ title, route, routeParams: {} });

export const MyPageMenuSections: readonly MenuSection[] = [
  {
    mainTitle: '주문&예약',
    isCollapsible: true,
    menuItems: [
      item('제품주문내역', 'MyShopOrder'),
      item('수업결제내역', 'MyClassOrder'),
      item('교구/재료비 결제내역', 'MyTeachingAisOrder'),
    ],
  },
  { mainTitle: '쿠폰함', isCollapsible: false, menuItems: [item('쿠폰함', 'MyCoupon')] },
  {
    mainTitle: '수업정보',
    isCollapsible: true,
    menuItems: [
      item('내 수업정보', 'MyClassInfo'),
      item('수업 등록', 'ClassRegister'),
      item('선생님 문의', 'TeacherQuestion'),
      item('4학기/8학기 기념품 신청', 'Souvenir'),
    ],
  },
  {
    mainTitle: '활동',
    isCollapsible: true,
    menuItems: [
      item('상품 리뷰', 'MyReviewProduct'),
      item('수업 리뷰', 'MyReviewClass'),
      item('1:1 문의내역', 'OneOnOneQuestionHistory'),
    ],
  },
  {
    mainTitle: '내 정보관리',
    isCollapsible: true,
    menuItems: [
      item('주소 관리', 'AddressManagement'),
      item('자녀 정보', 'ChildrenManagement'),
      item('회원정보 수정', 'UserInfoManagement'),
      item('차단 회원 관리', 'ManageBlockUser'),
      item('추천 코드 등록', 'RecommendCodeSave'),
    ],
  },
  { mainTitle: 'APP 환경설정', isCollapsible: false, menuItems: [item('APP 환경설정', 'SettingApp')] },
];

/** The menu of all other screens that belong to the member. */
export function MenuCard() {
  const navigation = useNavigation();
  return (
    <View style={styles.card}>
      {MyPageMenuSections.map(({ mainTitle, isCollapsible, menuItems }) =>
        isCollapsible ? (
          <CollapsibleSection
            key={mainTitle}
            title={mainTitle}
            style={styles.section}
            headerStyle={styles.header}
            contentStyle={styles.entries}
          >
            {menuItems.map(({ title, route, routeParams }) => (
              <Touchable key={title} style={styles.entry} onPress={() => openByName(route, routeParams)}>
                <Text style={styles.title}>{title}</Text>
              </Touchable>
            ))}
          </CollapsibleSection>
        ) : (
          <Touchable
            key={mainTitle}
            style={[styles.section, styles.header, styles.single]}
            onPress={() => openByName(menuItems[0]!.route)}
          >
            <Text style={AppTheme.h2}>{mainTitle}</Text>
            <Image source={Images.icon_arrow_back} style={Images.size.icon_arrow_back} />
          </Touchable>
        ),
      )}
      <View style={styles.help}>
        {['FAQ', '1:1 문의하기'].map((label, activeTab) => (
          <Touchable
            key={label}
            style={styles.button}
            onPress={() => navigation.navigate('CustomerService', { activeTab })}
          >
            <Text style={styles.title}>{label}</Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  section: { borderTopWidth: 10, borderTopColor: colors.grayF },
  header: { minHeight: 56, paddingHorizontal: 20 },
  single: { minHeight: 66, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  entries: { paddingTop: 6, paddingBottom: 6, borderTopWidth: 1, borderTopColor: colors.grayF },
  entry: { height: 46, justifyContent: 'center', paddingHorizontal: 20 },
  title: { ...textSize.body, color: colors.black },
  help: {
    flexDirection: 'row',
    gap: 10,
    padding: 20,
    borderTopWidth: 10,
    borderTopColor: colors.grayF,
  },
  button: {
    flex: 1,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.grayD,
    borderRadius: 23,
  },
});
