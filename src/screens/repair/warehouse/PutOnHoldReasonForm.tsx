import {useState} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {RadioGroup} from '../../../components/rows/RadioGroup';
import {Footer} from '../../../components/screen/Footer';
import {Section} from '../../../components/screen/Section';
import {VehicleStateEventCommentTag} from '../../../gen/didodoVazaz/enums/VehicleStateEventCommentTag';
import type {PutOnHoldReason} from '../../../rdx/service/vehicleOnHold/actions';
import {vehicleOnHoldIsRequesting} from '../../../rdx/service/vehicleOnHold/selectors';
import {Button, Colors, PlainTextInput, Text} from '../../../uikit';

const intlIds = $tk.views.PutOnHoldReasonForm;
const ids = $tid.screens.OnHoldReasonSelectScreen;

const reasonOptions = Object.values(VehicleStateEventCommentTag).map(value => ({
  value,
  intlId: $tk.global.vehicleStateEventTag[value],
}));

export function PutOnHoldReasonForm({onSubmit}: {onSubmit: (reason: PutOnHoldReason) => void}) {
  const [tag, setTag] = useState<VehicleStateEventCommentTag>();
  const [comment, setComment] = useState<string>();
  const isRequesting = useSelector(vehicleOnHoldIsRequesting);
  return (
    <KeyboardAvoidingView style={styles.form} testID={ids.view}>
      <ScrollView style={styles.scrollView} keyboardShouldPersistTaps="handled">
        <Section isFirst>
          <RadioGroup items={reasonOptions} selected={tag} onSelect={setTag} disabled={isRequesting} />
        </Section>
        <Section>
          <PlainTextInput
            multiline
            maxNumberOfLines={5}
            value={comment ?? ''}
            onChangeText={setComment}
            placeholderIntlId={intlIds.fields.comment}
            editable={!isRequesting}
          />
        </Section>
        <Section>
          <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.hint} />
        </Section>
      </ScrollView>
      <Footer>
        <Button
          intlId={$tk.actions.submit}
          disabled={!tag || isRequesting}
          pending={isRequesting}
          onPress={() => tag && onSubmit({tag, ...(comment !== undefined && {comment})})}
          testID={ids.submitButton}
        />
      </Footer>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  form: {flex: 1},
  scrollView: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
});
