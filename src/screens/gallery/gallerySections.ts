import {type ComponentType, lazy} from 'react';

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
  {name: 'texts', Content: lazy(async () => ({default: (await import('./sections/TextsSection')).TextsSection}))},
  {name: 'icons', Content: lazy(async () => ({default: (await import('./sections/IconsSection')).IconsSection}))},
  {name: 'colors', Content: lazy(async () => ({default: (await import('./sections/ColorsSection')).ColorsSection}))},
  {
    name: 'spinners',
    Content: lazy(async () => ({default: (await import('./sections/SpinnersSection')).SpinnersSection})),
  },
  {
    name: 'sheets',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/SheetsSection')).SheetsSection})),
  },
  {
    name: 'notices',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/NoticesSection')).NoticesSection})),
  },
  {
    name: 'question',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/YesNoSwitchSection')).YesNoSwitchSection})),
  },
  {name: 'buttons', Content: lazy(async () => ({default: (await import('./sections/ButtonsSection')).ButtonsSection}))},
  {name: 'fields', Content: lazy(async () => ({default: (await import('./sections/FieldsSection')).FieldsSection}))},
  {
    name: 'switches',
    Content: lazy(async () => ({default: (await import('./sections/SwitchesSection')).SwitchesSection})),
  },
  {name: 'chips', Content: lazy(async () => ({default: (await import('./sections/ChipsSection')).ChipsSection}))},
  {
    name: 'messages',
    Content: lazy(async () => ({default: (await import('./sections/MessagesSection')).MessagesSection})),
  },
  {
    name: 'rows',
    Content: lazy(async () => ({
      default: (await import('./sections/ListItemsAndImagesSection')).ListItemsAndImagesSection,
    })),
  },
  {
    name: 'searchInput',
    Content: lazy(async () => ({default: (await import('./sections/SearchInputSection')).SearchInputSection})),
  },
  {
    name: 'header',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/HeaderSection')).HeaderSection})),
  },
  {
    name: 'slidingButton',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/SlidingButtonSection')).SlidingButtonSection})),
  },
  {
    name: 'kitDialogs',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/KitDialogsSection')).KitDialogsSection})),
  },
  {name: 'beacons', Content: lazy(async () => ({default: (await import('./sections/BeaconsSection')).BeaconsSection}))},
  {
    name: 'map',
    Content: lazy(async () => ({default: (await import('./sections/MapSection')).MapSection})),
    isAlone: true,
  },
  {name: 'period', Content: lazy(async () => ({default: (await import('./sections/PeriodSection')).PeriodSection}))},
  {
    name: 'scanner',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/ScannerSection')).ScannerSection})),
  },
  {
    name: 'media',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/MediaSection')).MediaSection})),
  },
  {
    name: 'multiScan',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/MultiScanSection')).MultiScanSection})),
  },
  {
    name: 'app-buttons',
    Content: lazy(async () => ({default: (await import('./sections/AppButtonsSection')).AppButtonsSection})),
  },
  {
    name: 'app-rows',
    Content: lazy(async () => ({default: (await import('./sections/AppRowsSection')).AppRowsSection})),
  },
  {name: 'vehicle', Content: lazy(async () => ({default: (await import('./sections/VehicleSection')).VehicleSection}))},
  {
    name: 'dialogs',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/DialogsSection')).DialogsSection})),
  },
  {
    name: 'frames',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/ScreenLayoutSection')).ScreenLayoutSection})),
  },
  {
    name: 'photos',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/PhotosSection')).PhotosSection})),
  },
  {
    name: 'search',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/SearchSection')).SearchSection})),
  },
  {
    name: 'area-choice',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/AreaChoiceSection')).AreaChoiceSection})),
  },
  {
    name: 'bug-reporter',
    isFullScreen: true,
    Content: lazy(async () => ({default: (await import('./sections/BugReporterSection')).BugReporterSection})),
  },
];
