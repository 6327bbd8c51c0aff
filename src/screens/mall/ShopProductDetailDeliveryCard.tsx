import { StyleSheet, View } from 'react-native';

import type { ProductRecord } from '@/api/shop';
import { YesNo } from '@/base/utils';
import { CollapsibleSection } from '@/components/controls/CollapsibleSection';
import ContentWebView from '@/components/web/ContentWebView';

const sections = [
  ['상품결제 안내', 'setleGuidanceCn'],
  ['상품배송 안내', 'dlvyGuidanceCn'],
  ['교환/반품 안내', 'exchngGuidanceCn'],
] as const;

/** How the product is paid, delivered and returned. */
export function ShopProductDetailDeliveryCard({ data }: { data: ProductRecord }) {
  const given = sections.filter(([, member]) => data[member]);
  if (!YesNo(data.guidanceAt) || !given.length) return null;
  return (
    <View style={styles.card}>
      {given.map(([title, member]) => (
        <CollapsibleSection key={member} title={title}>
          <ContentWebView content={data[member]} />
        </CollapsibleSection>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 20, paddingBottom: 20 } });
