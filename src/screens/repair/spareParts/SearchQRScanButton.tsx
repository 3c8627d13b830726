import {type ComponentProps} from 'react';

import {ButtonText} from '../../../components/buttons/ButtonText';
import {useIntlMessage} from '../../../uikit';

interface SearchQRScanButtonProps extends Omit<ComponentProps<typeof ButtonText>, 'intlId' | 'iconName' | 'children'> {
  label?: string;
}

export const SearchQRScanButton = ({label, ...buttonProps}: SearchQRScanButtonProps) => {
  const name = useIntlMessage($tk.views.SparePartsScreen.searchQRScanButton);
  return <ButtonText accessibilityLabel={name} {...buttonProps} intlId={label} iconName="scan" />;
};
