import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {AppScreen} from '../../../components/screen/AppScreen';
import type {RootState} from '../../../rdx/rootState';
import {selectServiceIotErrorInfoByCode} from '../../../rdx/service/iotErrors/selectors';
import {selectIotErrorDetails} from '../../../rdx/service/iotLogs/selectors';
import {Colors, Text} from '../../../uikit';

const intlIds = $tk.views.IotLogsDetails;
const errorInformationFields = ['description', 'cause', 'solution'] as const;

export function IotLogsDetailsScreen() {
  const navigation = useNavigation();
  const {errorKey} = useRoute<RouteProp<AppParamList, 'IotLogsDetailsScreen'>>().params;
  const information = useSelector(
    (state: RootState) =>
      selectIotErrorDetails(state, errorKey)?.information ??
      selectServiceIotErrorInfoByCode(state, parseInt(errorKey.slice(1), 10)),
  );
  return (
    <AppScreen navigation={navigation} heading={errorKey}>
      {information ? (
        <ScrollView contentContainerStyle={styles.content}>
          {errorInformationFields.map(part => (
            <View key={part} style={styles.part}>
              <Text type="BodyMAccent" intlId={intlIds[part]} />
              <Text type="BodySRegular" color={Colors.content.secondary}>
                {information[part]}
              </Text>
            </View>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          <Text
            type="BodyMRegular"
            color={Colors.content.secondary}
            style={styles.emptyText}
            intlId={intlIds.noDetailsFound}
          />
        </View>
      )}
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {gap: 24, paddingHorizontal: 24, paddingVertical: 16},
  part: {gap: 4},
  empty: {flex: 1, justifyContent: 'center', paddingHorizontal: 24},
  emptyText: {textAlign: 'center'},
});
