import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';

import {PhotoInputError} from '../../components/photos/PhotoInputError';
import {Footer} from '../../components/screen/Footer';
import {SearchReportReason} from '../../gen/didodoVazaz/enums/SearchReportReason';
import type {SearchReportFormValues} from '../../rdx/searchReport/actions';
import {Button, Colors, Text, TextInput} from '../../uikit';
import {useValidation} from '../../utils/hooks/useValidation';
import {SearchReportReasonInput} from './SearchReportReasonInput';
import {type SearchReportFormData, validateFormData} from './validateFormData';

const intlIds = $tk.views.SearchReportScreen;
const testIds = $tid.screens.SearchReportScreen;

interface SearchReportFormProps {
  isCreating: boolean;
  onSubmit: (values: SearchReportFormValues) => void;
}

export function SearchReportForm({isCreating, onSubmit}: SearchReportFormProps) {
  const [values, setValues] = useState<SearchReportFormData>({photo: []});
  const {errors, validate} = useValidation(validateFormData);

  // Don't show errors before the worker has tried to submit the form. Once there are errors, update them on every
  // change.
  useEffect(() => {
    if (errors) validate(values);
  }, [errors, validate, values]);

  // Use the latest values, because the text can still change while the camera is opening.
  const change = (changes: Partial<SearchReportFormData>) => setValues(latest => ({...latest, ...changes}));
  const submit = () => {
    Keyboard.dismiss();
    if (validate(values)) onSubmit(values as SearchReportFormValues);
  };
  return (
    <>
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        style={styles.form}
        contentContainerStyle={styles.content}
        testID={testIds.view}
      >
        <TextInput
          value={values.comment ?? ''}
          onChangeText={comment => change({comment})}
          placeholderIntlId={intlIds.commentHint}
          error={!!errors?.comment}
          errorIntlId={errors?.comment}
          editable={!isCreating}
          testID={testIds.issueDescriptionInput}
        />
        <SearchReportReasonInput
          selected={values.reason}
          onSelect={reason => {
            Keyboard.dismiss();
            change({reason});
          }}
          errorIntl={errors?.reason}
          disabled={isCreating}
        />
        <PhotoInputError
          value={values.photo}
          onChange={photo => {
            Keyboard.dismiss();
            change({photo: photo.filter(({uri}) => uri)});
          }}
          errorIntl={errors?.photo}
          disabled={isCreating}
        />
        <Text
          type="BodyMRegular"
          color={Colors.content.secondary}
          intlId={intlIds.hint[values.reason ?? SearchReportReason.VEHICLE_UNREACHABLE]}
        />
      </ScrollView>
      <Footer>
        <Button intlId={intlIds.report} pending={isCreating} onPress={submit} testID={testIds.submitButton} />
      </Footer>
    </>
  );
}

const styles = StyleSheet.create({form: {flex: 1}, content: {gap: 24, paddingVertical: 16, paddingHorizontal: 24}});
