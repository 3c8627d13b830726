import noPicture from '../../../assets/images/nothing-found.png';
import {YesNoSwitch} from '../../../components/screen/YesNoSwitch';

const doNothing = () => {};

export const YesNoSwitchSection = () => (
  <YesNoSwitch
    titleIntlId={$tk.screenTitles.repair}
    messageIntlId={$tk.views.SpotDetails.markSpotAsFull}
    yesImage={noPicture}
    noImage={noPicture}
    onYesPress={doNothing}
    onNoPress={doNothing}
    onBackPress={doNothing}
  />
);
