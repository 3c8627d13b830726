/*
 * Wraps a generic text row for the repair overview: the title becomes its primary text, and the
 * children its secondary text.
 */
import {type ReactNode} from 'react';

import {BaseRowTextComponent} from '../../../components/rows/BaseRowTextComponent';
import {Colors} from '../../../uikit';

export interface RepairOverviewItemProps {
  titleIntlId: string;
  children?: ReactNode;
  variant?: 'missing';
  noBorder?: boolean;
  textExtra?: string;
}

/**
 * The fixed props follow the spread, so they win over anything in rowProps with the same name.
 */
export const RepairOverviewItem = ({titleIntlId, children, variant, ...rowProps}: RepairOverviewItemProps) => (
  <BaseRowTextComponent
    {...rowProps}
    alignItems="flex-start"
    textPrimaryIntlId={titleIntlId}
    textPrimaryColor={variant === 'missing' ? Colors.red500 : undefined}
    textSecondary={children}
    textSecondaryLines={3}
  />
);
