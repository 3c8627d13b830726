import {useEffect} from 'react';
import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {useToast} from '../../../components/notices/useToast';
import type {SparePart} from '../../../gen/didodoVazaz/records/SparePart';
import type {PayloadAction} from '../../../rdx/helpers/actions';
import {type SparePartCountChange, sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectLatestMissingSparePartAction,
  selectLatestUsedSparePartAction,
} from '../../../rdx/service/spareParts/selectors';
import {useDebounce} from '../../../utils/hooks/useDebounce';

const TOAST_DELAY_MS = 300;
const intlIds = $tk.views.RepairCardScreen.notifications;

const toastTitleIntlIdByActionType: Record<string, string> = {
  [sparePartsActions.increaseUsage.type]: intlIds.increaseUsedSparePartTitle,
  [sparePartsActions.decreaseUsage.type]: intlIds.decreaseUsedSparePartTitle,
  [sparePartsActions.increaseMissingCount.type]: intlIds.increaseMissingSparePartTitle,
  [sparePartsActions.decreaseMissingCount.type]: intlIds.decreaseMissingSparePartTitle,
};

type LatestCountChange = {action: PayloadAction<SparePartCountChange>; item: SparePart | null} | null;

/** Shows a toast after a spare part count has changed. Several quick changes cause only one toast. */
function useCountChangeToast(change: LatestCountChange, getName: (part: SparePart) => string) {
  const dispatch = useDispatch();
  const {showToast} = useToast();
  const {formatMessage} = useIntl();
  const showChange = () => {
    if (!change?.item || !change.action.payload.updateImmediately) return;
    const title = formatMessage({id: toastTitleIntlIdByActionType[change.action.type]});
    showToast({
      message: `${title}\n${getName(change.item)}`,
      topOffset: 90,
      onPress: () => dispatch(sparePartsActions.clearAvailableSparePartsActionsLogAction()),
    });
  };
  useDebounce(showChange, TOAST_DELAY_MS, [change?.action]);
}

/** Shows toasts for spare part counts that are saved immediately, without a submit button. */
export function RepairCardNotificationsConsumer() {
  const {hideToast} = useToast();
  const usedPartChange = useSelector(selectLatestUsedSparePartAction);
  const missingPartChange = useSelector(selectLatestMissingSparePartAction);
  useEffect(() => hideToast(), [hideToast]);
  useCountChangeToast(usedPartChange, ({code, name}) => `${code} - ${name}`);
  useCountChangeToast(missingPartChange, ({id, name}) => `${id} - ${name}`);
  return null;
}
