import type {ComponentType} from 'react';

import {AppButtonsSection} from './sections/AppButtonsSection';
import {AppRowsSection} from './sections/AppRowsSection';
import {AreaChoiceSection} from './sections/AreaChoiceSection';
import {BeaconsSection} from './sections/BeaconsSection';
import {BugReporterSection} from './sections/BugReporterSection';
import {ButtonsSection} from './sections/ButtonsSection';
import {ChipsSection} from './sections/ChipsSection';
import {ColorsSection} from './sections/ColorsSection';
import {DialogsSection} from './sections/DialogsSection';
import {FieldsSection} from './sections/FieldsSection';
import {HeaderSection} from './sections/HeaderSection';
import {IconsSection} from './sections/IconsSection';
import {KitDialogsSection} from './sections/KitDialogsSection';
import {ListItemsAndImagesSection} from './sections/ListItemsAndImagesSection';
import {MapSection} from './sections/MapSection';
import {MediaSection} from './sections/MediaSection';
import {MessagesSection} from './sections/MessagesSection';
import {MultiScanSection} from './sections/MultiScanSection';
import {NoticesSection} from './sections/NoticesSection';
import {PeriodSection} from './sections/PeriodSection';
import {PhotosSection} from './sections/PhotosSection';
import {ScannerSection} from './sections/ScannerSection';
import {ScreenLayoutSection} from './sections/ScreenLayoutSection';
import {SearchInputSection} from './sections/SearchInputSection';
import {SearchSection} from './sections/SearchSection';
import {SheetsSection} from './sections/SheetsSection';
import {SlidingButtonSection} from './sections/SlidingButtonSection';
import {SpinnersSection} from './sections/SpinnersSection';
import {SwitchesSection} from './sections/SwitchesSection';
import {TextsSection} from './sections/TextsSection';
import {VehicleSection} from './sections/VehicleSection';
import {YesNoSwitchSection} from './sections/YesNoSwitchSection';

interface GallerySection {
  /** Shown as the section's heading, and used in its URL: /kit-gallery/<name> */
  name: string;
  Content: ComponentType;
  /** Only shown at its own URL. Use this for sections that fill the screen, request a permission or are slow. */
  isAlone?: boolean;
  /** Only shown at its own URL, and without the gallery page around it. */
  isFullScreen?: boolean;
}

/** To add a section, create a file in ./sections and list it here. */
export const gallerySections: GallerySection[] = [
  {name: 'texts', Content: TextsSection},
  {name: 'icons', Content: IconsSection},
  {name: 'colors', Content: ColorsSection},
  {name: 'spinners', Content: SpinnersSection},
  {name: 'sheets', Content: SheetsSection, isFullScreen: true},
  {name: 'notices', Content: NoticesSection, isFullScreen: true},
  {name: 'question', Content: YesNoSwitchSection, isFullScreen: true},
  {name: 'buttons', Content: ButtonsSection},
  {name: 'fields', Content: FieldsSection},
  {name: 'switches', Content: SwitchesSection},
  {name: 'chips', Content: ChipsSection},
  {name: 'messages', Content: MessagesSection},
  {name: 'rows', Content: ListItemsAndImagesSection},
  {name: 'searchInput', Content: SearchInputSection},
  {name: 'header', Content: HeaderSection, isFullScreen: true},
  {name: 'slidingButton', Content: SlidingButtonSection, isFullScreen: true},
  {name: 'kitDialogs', Content: KitDialogsSection, isFullScreen: true},
  {name: 'beacons', Content: BeaconsSection},
  {name: 'map', Content: MapSection, isAlone: true},
  {name: 'period', Content: PeriodSection},
  {name: 'scanner', Content: ScannerSection, isFullScreen: true},
  {name: 'media', Content: MediaSection, isFullScreen: true},
  {name: 'multiScan', Content: MultiScanSection, isFullScreen: true},
  {name: 'app-buttons', Content: AppButtonsSection},
  {name: 'app-rows', Content: AppRowsSection},
  {name: 'vehicle', Content: VehicleSection},
  {name: 'dialogs', Content: DialogsSection, isFullScreen: true},
  {name: 'frames', Content: ScreenLayoutSection, isFullScreen: true},
  {name: 'photos', Content: PhotosSection, isFullScreen: true},
  {name: 'search', Content: SearchSection, isFullScreen: true},
  {name: 'area-choice', Content: AreaChoiceSection, isFullScreen: true},
  {name: 'bug-reporter', Content: BugReporterSection, isFullScreen: true},
];
