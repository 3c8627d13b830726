import {useSelector} from 'react-redux';

import {Section} from '../../components/screen/Section';
import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {getUserProfile} from '../../rdx/profile/selectors';
import {Colors, ListItem, Text} from '../../uikit';
import {useUserFullName} from '../../utils/hooks/useUserFullName';

function ProfileRows({profile}: {profile: UserProfile}) {
  const fullName = useUserFullName(profile);
  const ids = $tid.screens.SettingsScreen;
  const rows = [
    [ids.name, $tk.global.name, fullName],
    [ids.userName, $tk.global.username, profile.username],
    [ids.phoneNumber, $tk.global.phone, profile.phone],
    [ids.email, $tk.global.email, profile.email],
  ] as const;
  return rows.map(([testID, captionIntlId, value]) => (
    <ListItem
      key={testID}
      interactive={false}
      title={String(value ?? '')}
      subtitleIntlId={captionIntlId}
      subtitlePosition="above"
      hideDivider={testID === ids.email}
      testID={testID}
    />
  ));
}

export function ProfileSection() {
  const profile = useSelector(getUserProfile);
  return (
    <Section isFirst>
      {profile ? (
        <>
          <Text type="HeadingS" intlId={$tk.views.Profile.profile} />
          <ProfileRows profile={profile} />
        </>
      ) : (
        <Text type="BodyMRegular" color={Colors.content.dangerPrimary} intlId={$tk.views.Profile.profileError} />
      )}
    </Section>
  );
}
