import { StyleSheet, View } from 'react-native';

import type { ProductRecord } from '@/api/shop';
import { YesNo } from '@/base/utils';
import { CollapsibleSection } from '@/components/controls/CollapsibleSection';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

const required = [
  ['상품번호', 'prductId'],
  ['제조사', 'makr'],
  ['브랜드', 'brand'],
  ['모델명', 'modelNm'],
  ['원산지', 'orgplce'],
  ['최소연령', 'minAge'],
  ['영수증발급', 'rcipt'],
  ['A/S안내', 'asInfo'],
  ['특이사항', 'spclMatter'],
  ['인증정보', 'crtfcInfo'],
] as const;

const notified = [
  ['품명/모델명', 'ntfcPrdnm'],
  ['KC인증 필 유무', 'ntfcCrtfcInfo'],
  ['크기', 'ntfcMg'],
  ['중량', 'ntfcWt'],
  ['색상', 'ntfcColor'],
  ['재질 ', 'ntfcMtrqlt'],
  ['사용연령 또는 체중범위', 'ntfcUseAge'],
  ['동일모델의 출시연월', 'ntfcCmt'],
  ['제조사(사)', 'ntfcMakr'],
  ['제조국', 'ntfcMnfcturNation'],
  ['취급방법 및 취급시 주의사항, 안전표시(주의,경고 등)', 'ntfcAtpn'],
  ['품질보증기준', 'ntfcQlityAssrnc'],
  ['AS책임자와 전화번호', 'ntfcAsInfo'],
] as const;

/** The product facts that a shop must show to buyers. */
export function ShopProductDetailInfoCard({ data }: { data: ProductRecord }) {
  return (
    <View style={styles.card}>
      {YesNo(data.essntlAt) && (
        <CollapsibleSection title="상품 필수정보">
          {required.map(
            ([label, member]) =>
              (member !== 'spclMatter' || data.spclMatter) && (
                <Line key={member} label={label} value={data[member]} share={3} />
              ),
          )}
        </CollapsibleSection>
      )}
      <CollapsibleSection title="제품정보 제공고시">
        {notified.map(([label, member]) => (
          <Line key={member} label={label} value={data.notification?.[member]} share={1} />
        ))}
      </CollapsibleSection>
    </View>
  );
}

/** `share`: how much wider the value's column is than the label's. */
function Line({ label, value, share }: { label: string; value?: string | number; share: number }) {
  return (
    <View style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, { flex: share }]}>{value ?? ''}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingBottom: 20 },
  line: { flexDirection: 'row', columnGap: 16, paddingVertical: 5 },
  label: { flex: 1, ...textSize.body, color: colors.gray8 },
  value: { ...textSize.body, color: colors.black },
});
