import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DOUBLE_TAP_MS} from '../../components/layers/DoubleTapGuard';
import {HTMLContent} from '../../components/media/HTMLContent';
import {BottomModal} from '../../components/modals/BottomModal';
import {OperationUserAgreementState} from '../../gen/didodoVazaz/enums/OperationUserAgreementState';
import {saveOperationUserAgreementAction} from '../../rdx/profile/actions';
import {selectFirstPendingAgreementDocumentList, selectSaveAgreementInProgress} from '../../rdx/profile/selectors';
import {Button} from '../../uikit';
import {useIsValueStable} from '../../utils/hooks/useIsValueStable';

export function AgreementDialog() {
  const dispatch = useDispatch();
  const agreement = useSelector(selectFirstPendingAgreementDocumentList);
  const isSaving = useSelector(selectSaveAgreementInProgress);
  // The next document appears in the same dialog, so `DoubleTapGuard` doesn't ignore the second tap of a double tap.
  // Ignore it here, otherwise it would confirm or close the next document unread.
  const canAnswer = useIsValueStable(agreement?.id, DOUBLE_TAP_MS);
  const answer = (choice: OperationUserAgreementState) => {
    if (isSaving || !canAnswer || !agreement) return;
    dispatch(saveOperationUserAgreementAction.request({agreement_document_id: agreement.id, state: choice}));
  };
  if (!agreement) return null;
  return (
    <BottomModal isVisible titleText={agreement.title} onClosePress={() => answer(OperationUserAgreementState.CLOSED)}>
      <ScrollView key={agreement.id} style={styles.text}>
        <HTMLContent content={agreement.content} />
      </ScrollView>
      <Button pending={isSaving} onPress={() => answer(OperationUserAgreementState.CONFIRMED)}>
        {agreement.button}
      </Button>
    </BottomModal>
  );
}

const styles = StyleSheet.create({text: {flexGrow: 0, flexShrink: 1}});
