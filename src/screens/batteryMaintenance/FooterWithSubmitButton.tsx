import {useNavigation} from '@react-navigation/native';

import {Footer} from '../../components/screen/Footer';
import {Button, type PrimitiveIntlValuesMap} from '../../uikit';

interface FooterWithSubmitButtonProps {
  isDone: boolean;
  isInProgress: boolean;
  isDisabled?: boolean;
  onSubmitPress: () => void;
  submitIntlId: string;
  submitIntlValues?: PrimitiveIntlValuesMap;
  /** Goes back by default. */
  onDonePress?: () => void;
  doneIntlId?: string;
}

export function FooterWithSubmitButton({
  isDone,
  isInProgress,
  isDisabled = false,
  onSubmitPress,
  submitIntlId,
  submitIntlValues,
  onDonePress,
  doneIntlId = $tk.actions.done,
}: FooterWithSubmitButtonProps) {
  const {goBack} = useNavigation();
  return (
    <Footer>
      {isDone ? (
        <Button key="done" intlId={doneIntlId} onPress={onDonePress ?? goBack} />
      ) : (
        <Button
          key="submit"
          intlId={submitIntlId}
          intlValues={submitIntlValues}
          pending={isInProgress}
          disabled={isDisabled}
          onPress={onSubmitPress}
        />
      )}
    </Footer>
  );
}
