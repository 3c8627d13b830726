import {ScrollView, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {BottomModal} from '../../components/modals/BottomModal';
import {OperationUserAgreementState} from '../../gen/didodoVazaz/enums/OperationUserAgreementState';
import {selectIsAppDisabled} from '../../rdx/appState/selectors';
import {saveOperationUserAgreementAction} from '../../rdx/profile/actions';
import {selectFirstPendingAgreementDocumentList, selectSaveAgreementInProgress} from '../../rdx/profile/selectors';
import {SessionSelectors} from '../../session/SessionSelectors';
import {Button} from '../../uikit';
import {lazyComponent} from '../../utils/lazyComponent';

// Few starts have a document to show, and reading HTML takes much code.
const HTMLContent = lazyComponent(async () => (await import('../../components/media/HTMLContent')).HTMLContent);

/** Asks the worker for an answer to the first pending document, over the whole app. */
export function AgreementAcknowledgment() {
  const dispatch = useDispatch();
  const agreement = useSelector(selectFirstPendingAgreementDocumentList);
  const isSaving = useSelector(selectSaveAgreementInProgress);
  // A session may end without a logout; its documents must not bar the way to the login.
  const isLoggedIn = useSelector(SessionSelectors.selectIsUserLoggedIn);
  const isAppDisabled = useSelector(selectIsAppDisabled);
  if (!agreement || !isLoggedIn || isAppDisabled) return null;

  const answer = (state: OperationUserAgreementState) => () =>
    dispatch(saveOperationUserAgreementAction.request({agreement_document_id: agreement.id, state}));
  return (
    <BottomModal isVisible titleText={agreement.title} onClosePress={answer(OperationUserAgreementState.CLOSED)}>
      <ScrollView key={agreement.id} style={styles.text}>
        <HTMLContent content={agreement.content} />
      </ScrollView>
      <Button pending={isSaving} onPress={answer(OperationUserAgreementState.CONFIRMED)}>
        {agreement.button}
      </Button>
    </BottomModal>
  );
}

const styles = StyleSheet.create({text: {flexGrow: 0, flexShrink: 1}});
