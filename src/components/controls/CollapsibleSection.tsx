import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import Accordion from './Accordion';
import { Chevron } from './Chevron';

type CollapsibleSectionProps = {
  title: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  /** Shown to the right of the title. */
  summary?: ReactNode;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A section of a page that its title opens and closes; open at first. */
export const CollapsibleSection = ({
  title,
  titleStyle = AppTheme.h2,
  summary,
  style,
  headerStyle,
  contentStyle,
  children,
}: CollapsibleSectionProps) => (
  <Accordion
    startsOpen
    pressOnHeader
    renderHeader={() => (
      <>
        <Text style={[titleStyle, AppTheme.flex1]}>{title}</Text>
        {summary}
      </>
    )}
    renderContent={() => children}
    expand={() => <Chevron direction="up" />}
    fold={() => <Chevron />}
    containerStyle={[styles.section, style]}
    headerStyle={[styles.header, headerStyle]}
    contentStyle={[styles.content, contentStyle]}
  />
);

const styles = StyleSheet.create({
  section: { borderTopColor: colors.grayE, borderBottomWidth: 0 },
  header: { minHeight: 56 },
  content: { paddingBottom: 24, borderTopWidth: 0 },
});
