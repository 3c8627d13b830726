import {useState} from 'react';

import {BottomModal} from '../../../components/modals/BottomModal';
import {RadioGroup} from '../../../components/rows/RadioGroup';
import type {BatteryIssueType} from '../../../gen/didodoVazaz/enums/BatteryIssueType';
import {Button} from '../../../uikit';
import {BatteryIssuesSelect} from '../BatteryIssuesSelect';
import {BatteryOptionsForm} from './BatteryOptionsForm';

interface BatteryExternalServiceBottomModalProps {
  isVisible: boolean;
  /** Whether the battery can be fixed locally. */
  onConfirm: (answer: boolean) => void;
}

const answers = [
  {value: true, intlId: $tk.global.yes},
  {value: false, intlId: $tk.global.no},
];

/** Keeps its answer for the next time. */
function BatteryExternalServiceBottomModal({isVisible, onConfirm}: BatteryExternalServiceBottomModalProps) {
  const [answer, setAnswer] = useState(true);
  return (
    <BottomModal isVisible={isVisible} titleIntlId={$tk.views.BatteryLocalFixBottomModal.title}>
      <RadioGroup items={answers} selected={answer} onSelect={setAnswer} isLeftSide />
      <Button intlId={$tk.actions.select} onPress={() => onConfirm(answer)} />
    </BottomModal>
  );
}

interface BatteryIssueFormValue {
  issueTypes: BatteryIssueType[];
  comment: string;
}

interface BatteryIssueFormProps {
  isSubmitted: boolean;
  onSubmit: (value: BatteryIssueFormValue & {requiresExternalService: boolean}) => void;
}

export function BatteryIssueForm({isSubmitted, onSubmit}: BatteryIssueFormProps) {
  const [asked, setAsked] = useState<BatteryIssueFormValue | null>(null);
  const confirm = (isFixedLocally: boolean) => {
    // The modal takes presses until it has slid out.
    if (!asked) return;
    setAsked(null);
    onSubmit({...asked, requiresExternalService: !isFixedLocally});
  };
  return (
    <>
      <BatteryOptionsForm<BatteryIssueType>
        isSubmitted={isSubmitted}
        renderSelect={props => <BatteryIssuesSelect {...props} />}
        submitIntlId={$tk.global.batteryActions.sendToService}
        onSubmit={(issueTypes, comment) => setAsked({issueTypes, comment})}
      />
      <BatteryExternalServiceBottomModal isVisible={!!asked} onConfirm={confirm} />
    </>
  );
}
