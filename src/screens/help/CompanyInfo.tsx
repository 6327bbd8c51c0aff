import { StyleSheet, View } from 'react-native';

import { getPrivacyTerm, getServiceTerm, type TermsVersionRecord } from '@/api/common';
import { Company, CustomerCenterPhone } from '@/base/settings';
import { Chevron } from '@/components/controls/Chevron';
import { colors, textSize } from '@/components/look/theme';
import { showFailure } from '@/components/overlays/questions';
import { whileBusy } from '@/components/overlays/whileBusy';
import { Touchable } from '@/components/pressing/Touchable';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { Page } from '@/components/scrolling/Page';
import { Text } from '@/components/text/Text';
import { useNavigation } from '@/navigation/navigation';

const facts = [
  ['대표이사', Company.representative],
  ['사업자등록번호', Company.registrationNumber],
  ['통신판매업신고번호', Company.mailOrderNumber],
  ['주소', Company.address],
  ['고객센터', `${CustomerCenterPhone}(평일 9:30~17:30, 점심시간 11:30~13:00)`],
] as const;

/** All versions have the same title: adds the date, which tells them apart. */
export const modifyTermTitle = (versions: readonly TermsVersionRecord[] | undefined) =>
  (versions ?? []).map((version) => {
    const [date] = version.registDt?.trim().split(' ') ?? [];
    return date ? { ...version, agreeSj: `${version.agreeSj} (${date.replaceAll('-', '.')})` } : version;
  });

/** The facts about the company, with links to its terms. */
export default function CompanyInfo() {
  const navigation = useNavigation();
  const openTerms = useGuardedPress(async (load: () => Promise<TermsVersionRecord[]>, title: string) => {
    try {
      const termsList = modifyTermTitle(await whileBusy(load()));
      if (navigation.isFocused()) navigation.navigate('AgreeTerms', { termsList, title });
    } catch (failure) {
      await showFailure(failure);
    }
  });
  return (
    <Page style={styles.page} contentContainerStyle={styles.content}>
      <View>
        <Text role="heading" style={styles.name}>
          {Company.name}
        </Text>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text style={[styles.text, styles.label]}>{`${label}\u00a0\u00a0`}</Text>
            <Text style={[styles.text, styles.value]}>{value}</Text>
          </View>
        ))}
      </View>
      <View style={styles.links}>
        <LinkRow label="개인정보처리방침" onPress={() => openTerms(getPrivacyTerm, '개인정보 처리방침')} />
        <LinkRow label="이용약관" onPress={() => openTerms(getServiceTerm, '이용약관')} />
        <LinkRow label="FAQ" onPress={() => navigation.navigate('CustomerService')} />
      </View>
    </Page>
  );
}

const LinkRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable role="link" style={styles.link} onPress={onPress}>
    <Text style={styles.linkText}>{label}</Text>
    <Chevron direction="right" />
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, borderTopWidth: 1, borderTopColor: colors.grayE, backgroundColor: colors.white },
  content: { gap: 30, paddingTop: 30, paddingHorizontal: 20, paddingBottom: 50 },
  name: { marginBottom: 14, fontSize: 20, fontWeight: 'bold', color: colors.black },
  fact: { flexDirection: 'row', paddingVertical: 4 },
  text: { ...textSize.body, color: colors.black },
  label: { opacity: 0.6 },
  value: { flex: 1 },
  links: { gap: 3 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  linkText: { fontSize: 15, color: colors.black },
});
