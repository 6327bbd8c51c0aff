import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChoiceCode } from '@/api/types';
import Input from '@/components/forms/Input';
import { SelectBox } from '@/components/forms/SelectBox';
import Popup from '@/components/overlays/Popup';
import { RadioMark } from '@/components/Radio';
import { Text } from '@/components/Text';
import type { TextInputHandle } from '@/components/TextInput';
import AppTheme, { colors, textSize } from '@/components/theme';

/** The choice that stands for a text of one's own. */
const OWN_TEXT = '직접 입력';
const LONGEST = 20;

type DeliveryMessageProps = {
  options: ChoiceCode[];
  message: string | undefined;
  /** The code is told only with a choice: a text of one's own keeps the one it was begun with. */
  onChange: (message: string, code?: string) => void;
};

/** What the courier is asked for: one of the offered requests, or a text of one's own. */
export function DeliveryMessage({ options, message, onChange }: DeliveryMessageProps) {
  const field = useRef<TextInputHandle>(null);
  const rows = [...options]
    .sort((a, b) => Number(a.ordrSort) - Number(b.ordrSort))
    .map(({ codeId, codeNm }) => ({ name: codeNm.trim(), value: codeId }));
  const isOwnText = message !== undefined && !rows.some((row) => row.name === message);

  const choose = () => {
    let writes = false;
    Popup.show({
      listProps: {
        list: rows,
        selectedItemIndex:
          message === undefined ? null : rows.findIndex((row) => row.name === (isOwnText ? OWN_TEXT : message)),
        onSelectedItem: ({ name, value }) => {
          writes = name === OWN_TEXT;
          onChange(writes ? (isOwnText ? message : '') : name, value); // what was written stays
        },
        onSelected: () => {
          if (writes) field.current?.focus();
        },
        renderItemContent: ({ item, selected }) => (
          <View style={styles.row}>
            <RadioMark checked={selected} />
            <Text style={[styles.name, selected && AppTheme.bold]}>{item.name}</Text>
          </View>
        ),
      },
    });
  };

  return (
    <>
      <SelectBox
        label={isOwnText ? OWN_TEXT : message}
        placeHolder="배송 시 요청사항을 선택해주세요."
        disabled={false}
        onPress={choose}
      />
      {isOwnText && (
        <View>
          <Input
            ref={field}
            multiline
            value={message}
            onChangeText={(text) => onChange(text)}
            maxLength={LONGEST}
            placeholder="내용을 직접 입력해주세요."
            inputStyle={styles.field}
          />
          <Text style={styles.counter}>{`${message.length}/${LONGEST}`}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 60, paddingHorizontal: 20 },
  name: { flex: 1, ...textSize.large, color: colors.black },
  field: { height: 100, paddingBottom: 34 },
  counter: { position: 'absolute', right: 16, bottom: 12, ...textSize.small, color: colors.gray8 },
});
