import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import Button from '@/components/controls/Button';
import { FormPage } from '@/components/forms/FormPage';
import Input, { InputTitle } from '@/components/forms/Input';
import { TextBox } from '@/components/forms/TextBox';
import { colors, textSize } from '@/components/look/theme';
import ImageAttachment from '@/components/photos/ImageAttachment';
import { pictureKinds } from '@/components/photos/pictureKinds';
import { Text } from '@/components/text/Text';

import type { Inquiry } from './useInquiry';

type InquiryFormProps = {
  inquiry: Inquiry;
  subject: { placeholder: string; maxLength?: number };
  contentPlaceholder: string;
  pictures: { maxLength: number; maxMB: number; individuallyMB?: number };
  /** Shown below the notes on pictures. */
  warning?: string;
  /** The fields above the title, such as the kind of question. */
  children: ReactNode;
};

/** The fields of a question, and the button that sends it. */
export function InquiryForm({ inquiry, subject, contentPlaceholder, pictures, warning, children }: InquiryFormProps) {
  const { page, input, part, errorOf } = inquiry.errors;
  return (
    <FormPage ref={page} footer={<Button label="문의하기" onPress={inquiry.submit} isBottom />}>
      <View ref={part('choice')} collapsable={false}>
        {children}
      </View>
      <Input
        {...input('subject')}
        title="제목"
        isMandatory
        {...subject}
        value={inquiry.subject}
        onChangeText={(text) => inquiry.change({ subject: text })}
        style={styles.field}
      />
      <TextBox
        ref={part('content')}
        title="내용"
        isMandatory
        placeholder={contentPlaceholder}
        maxLength={inquiry.maxLength}
        value={inquiry.content}
        onChangeText={(text) => inquiry.change({ content: text })}
        invalidate={errorOf('content')}
        style={styles.field}
      />
      <View style={styles.field}>
        <InputTitle title="이미지 첨부" />
        <ImageAttachment
          {...pictures}
          images={inquiry.pictures}
          allowExtensions={pictureKinds}
          onChange={(chosen) => inquiry.change({ pictures: chosen })}
        />
        <Text style={styles.note}>
          {`* ${pictureKinds.join(', ')}만 첨부 가능하고 최대 ${pictures.maxMB}MB까지 등록 가능합니다. \n`}
          {`* 이미지는 최대 ${pictures.maxLength}장까지 첨부 가능합니다.`}
        </Text>
        {warning && <Text style={[styles.note, styles.warning]}>{warning}</Text>}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  note: { marginTop: 10, ...textSize.small, color: colors.gray8 },
  warning: { marginTop: 4, fontWeight: 'bold', color: colors.black },
});
