import {translateOlderEnglish} from './translateOlderEnglish';

export const translationsKaGE = translateOlderEnglish({
  global: {
    waitingForLocation: 'მდებარეობის მოლოდინში',
    language: 'ენა',
    dayAbbrev: 'დღე',
    hourAbbrev: 'სთ',
    minuteAbbrev: 'წთ',
    vehicleTaskType: {
      collect: 'აღება',
      deploy: 'განთავსება',
      rebalance: 'გადანაწილება',
      battery_swap: 'ბატარეის შეცვლა',
      safety_check: 'უსაფრთხოების შემოწმება',
      custom: 'სპეციალური დავალება',
    },
    vehicleTaskPriority: {NORMAL: 'ჩვეულებრივი', HIGH: 'მაღალი', CRITICAL: 'კრიტიკული'},
    vehicleTaskState: {opened: 'გახსნილი', in_progress: 'მიმდინარე', closed: 'დახურული'},
  },
  errors: {
    DATABASE_ERROR: 'დაფიქსირდა მონაცემთა ბაზის შეცდომა',
    CANT_DEPLOY_TOO_OLD_LOCATION: 'ტრანსპორტის განთავსება შეუძლებელია, რადგან მისი ბოლო მდებარეობა მოძველებულია',
    BULK_VEHICLES_DEPLOYMENT_ERROR:
      'არჩეული ტრანსპორტის ნაწილი ვერ განთავსდა. სცადეთ ხელახლა ან დაუკავშირდით მხარდაჭერას.',
    NOT_AUTHORIZED: 'ამ მოქმედების მოთხოვნის უფლება არ გაქვთ.',
    CHARGER_IS_NOT_FOUND: 'მძღოლი ვერ მოიძებნა. აირჩიეთ მძღოლი და სცადეთ ხელახლა.',
    VEHICLE_NOT_FOUND: 'მოთხოვნილი ტრანსპორტი არ არსებობს',
    VEHICLE_IS_ALREADY_MARKED_AS_ARRIVED: 'ტრანსპორტი უკვე ადგილზეა',
    QR_SCANNER_INCORRECT_CODE: 'არასწორი QR კოდი',
  },
  overlayMessages: {
    areaNotServiced: {title: 'ეს ზონა არ არის მხარდაჭერილი'},
    locationDisabled: {title: 'ჩართეთ მდებარეობა'},
  },
  actions: {done: 'მზადაა', cancel: 'გაუქმება', ok: 'კარგი', dismiss: 'დახურვა', confirm: 'დადასტურება'},
  menu: {
    action: {collection: 'აღება', deployment: 'განთავსება', settings: 'პარამეტრები', logOut: 'გასვლა'},
  },
  vehicleStatuses: {
    operational: 'მოქმედი',
    collected: 'აღებული',
    waitingForService: 'ელოდება შეკეთებას',
    beingServiced: 'შეკეთების პროცესში',
    dead: 'დამჯდარი',
    lost: 'დაკარგული',
    unknown: 'უცნობი',
  },
  views: {
    Login: {username: 'მომხმარებლის სახელი', password: 'პაროლი', buttonText: 'შესვლა'},
    Profile: {
      profile: 'პროფილი',
      signOut: 'გასვლა',
      versionMessage: 'ვერსია: {version}',
      buildNumber: 'ანაწყობი: {buildNumber}',
      profileError: 'პროფილი ვერ ჩაიტვირთა...',
      navigationapp: 'ნავიგაციის აპლიკაცია',
    },
    VehicleCard: {collect: 'აღება', unlock: 'განბლოკვა', lock: 'დაბლოკვა'},
    VehicleScannerScreen: {returnToScannerButton: 'სკანერთან დაბრუნება'},
    UndoPopup: {undo: 'დაბრუნება'},
    ButtonLock: {lock: 'დაბლოკვა', unlock: 'განბლოკვა'},
    ReportIssues: {title: 'პრობლემების შეტყობინება', addIssue: 'პრობლემის დამატება'},
    RepairHistoryScreen: {title: 'შეკეთების ისტორია'},
    CollectionMapScreen: {scan: 'სკანირება', errorTitle: 'დაფიქსირდა შეცდომა'},
    Filters: {title: 'ფილტრები', reset: 'განულება'},
    VehicleTaskList: {title: 'დავალებები ({count})', vehicleTaskPriority: '{value} პრიორიტეტი'},
    VehicleTaskDescriptionScreen: {
      description: {
        battery_swap:
          'შეცვალეთ ტრანსპორტის ბატარეა. დავალება ავტომატურად სრულდება და იხურება, როცა ბატარეის დამუხტვა 65%-ს გადააჭარბებს.',
        deploy:
          'განათავსეთ ტრანსპორტი განთავსების ზონაში, სადაც დასაშვებ მაქსიმუმზე ნაკლები ტრანსპორტი დგას.\n\nდავალება დაიხურება შესრულებიდან 30 წამში.',
        rebalance:
          'აიღეთ ტრანსპორტი და განათავსეთ განთავსების ზონაში, სადაც დასაშვებ მაქსიმუმზე ნაკლები ტრანსპორტი დგას.\n\nდავალება დაიხურება შესრულებიდან 30 წამში.',
        safety_check:
          'შეამოწმეთ ტრანსპორტის მდგომარეობა და შეატყობინეთ ნებისმიერი პრობლემის შესახებ. დავალება დაიხურება შესრულებიდან 30 წამში.',
      },
    },
    VehicleTaskActions: {
      collect: 'აღება',
      rebalance: 'გადანაწილება',
      deploy: 'განთავსება',
      battery_swap_cancel: 'შეცვლის გაუქმება',
    },
  },
});
