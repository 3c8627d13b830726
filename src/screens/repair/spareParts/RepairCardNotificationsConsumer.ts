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
import {useLatestRef} from '../../../utils/hooks/useLatestRef';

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
  const latest = useLatestRef({...useToast(), ...useIntl(), change, getName});
  const action = change?.action;
  useEffect(() => {
    const part = latest.current.change?.item;
    if (!action?.payload.updateImmediately || !part) return;
    const timer = setTimeout(() => {
      const {showToast, formatMessage, getName} = latest.current;
      showToast({
        message: `${formatMessage({id: toastTitleIntlIdByActionType[action.type]})}\n${getName(part)}`,
        topOffset: 90,
        onPress: () => dispatch(sparePartsActions.clearAvailableSparePartsActionsLogAction()),
      });
    }, TOAST_DELAY_MS);
    return () => clearTimeout(timer);
  }, [action, latest, dispatch]);
}

/** Shows toasts for spare part counts that are saved immediately, without a submit button. */
export function RepairCardNotificationsConsumer() {
  const {hideToast} = useToast();
  useEffect(() => hideToast(), [hideToast]);
  useCountChangeToast(useSelector(selectLatestUsedSparePartAction), ({code, name}) => `${code} - ${name}`);
  useCountChangeToast(useSelector(selectLatestMissingSparePartAction), ({id, name}) => `${id} - ${name}`);
  return null;
}
