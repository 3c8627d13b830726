import {type ReactNode} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';

import {PhotoInputError} from '../../components/photos/PhotoInputError';
import {Footer} from '../../components/screen/Footer';
import {Section} from '../../components/screen/Section';
import {Button, Colors, PlainTextInput, Text} from '../../uikit';
import type {UseReportFormResult} from './useReportForm';

interface ReportFormLayoutProps {
  form: UseReportFormResult;
  intlIds: {photos: {hint: string}; comment: {placeholder: string}};
  isSubmitted: boolean;
  /** Fields for the battery counts. */
  children: ReactNode;
}

const MAX_PHOTOS = 5;

/** Layout shared by the pickup and return forms: battery counts, photos, comment and submit button. */
export function ReportFormLayout({
  form: {data, errors, change, submit, isEdit},
  intlIds,
  isSubmitted,
  children,
}: ReportFormLayoutProps) {
  return (
    <>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
        <Section>
          <PhotoInputError
            multiple
            maxAmount={MAX_PHOTOS}
            value={data.photos}
            onChange={photos => {
              Keyboard.dismiss();
              change({photos: photos.filter(({uri}) => uri).map(({uri, fileName}) => ({uri, fileName}))});
            }}
            errorIntl={errors?.photos}
            disabled={isSubmitted}
          />
          {!isEdit && (
            <Text
              type="BodyMRegular"
              color={Colors.content.secondary}
              intlId={intlIds.photos.hint}
              style={styles.hint}
            />
          )}
        </Section>
        <Section isLast>
          <PlainTextInput
            multiline
            maxNumberOfLines={5}
            value={data.comment ?? ''}
            onChangeText={comment => change({comment})}
            placeholderIntlId={intlIds.comment.placeholder}
            editable={!isSubmitted}
          />
        </Section>
      </ScrollView>
      <Footer>
        <Button intlId={$tk.actions.submit} pending={isSubmitted} onPress={submit} />
      </Footer>
    </>
  );
}

const styles = StyleSheet.create({
  scroll: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  content: {flexGrow: 1},
  hint: {marginTop: 12},
});
