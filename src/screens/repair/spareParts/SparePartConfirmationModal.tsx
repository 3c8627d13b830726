import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';
import type {TrackableSparePartParsedData} from '../../../gen/didodoVazaz/records/SparePart';
import {useLastDefinedValue} from '../../../utils/hooks/useLastDefinedValue';

interface SparePartConfirmationModalProps {
  isVisible: boolean;
  parsedData?: TrackableSparePartParsedData;
  onConfirm: () => void;
  onCancel: () => void;
}

const intlIds = $tk.views.SparePartConfirmationModal;

export function SparePartConfirmationModal({
  isVisible,
  parsedData,
  onConfirm,
  onCancel,
}: SparePartConfirmationModalProps) {
  // Keep showing the data while the modal slides out.
  const data = useLastDefinedValue(parsedData);
  const isReplacement = Boolean(data?.installed_item_data);
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      titleIntlId={isReplacement ? intlIds.confirmReplacementTitle : intlIds.confirmInstallationTitle}
      descriptionIntlId={isReplacement ? intlIds.confirmReplacementMessage : intlIds.confirmInstallationMessage}
      descriptionIntlValues={{
        installedItemData: data?.installed_item_data,
        itemData: data?.item_data,
        itemType: data?.item_type,
      }}
      buttonPrimaryTitleIntl={$tk.global.confirm}
      onButtonPrimaryPress={onConfirm}
      buttonSecondaryTitleIntl={$tk.global.cancel}
      onButtonSecondaryPress={onCancel}
    />
  );
}
