import {createStackNavigator, type StackScreenProps} from '@react-navigation/stack';
import {useState} from 'react';

import {appConfig} from '../../../app/config/appConfig';
import {BugReporterDrawView} from '../../../bugReporter/drawing/BugReporterDrawView';
import {BugReporterIssueView} from '../../../bugReporter/form/BugReporterIssueView';
import type {IssueType} from '../../../bugReporter/form/issueTypes';
import {BugReporterHelpView} from '../../../bugReporter/landing/BugReporterHelpView';
import {BugReporterLandingView} from '../../../bugReporter/landing/BugReporterLandingView';
import {defaultScreenOptions} from '../../../bugReporter/landing/defaultScreenOptions';
import {NavigationBackButton} from '../../../bugReporter/landing/NavigationBackButton';
import {NavigationIconButton} from '../../../bugReporter/landing/NavigationIconButton';
import {Colors} from '../../../uikit';

type BugReporterParamList = {
  Landing: undefined;
  Form: {issueType: IssueType; screenshotUris?: string[]};
  Drawing: undefined;
  Help: undefined;
};

const Stack = createStackNavigator<BugReporterParamList>();
const sampleImageUrl = `${appConfig.newsMediaUrl}/workshop.png`;
const zeroInsets = {top: 0, right: 0, bottom: 0, left: 0};

/** The default options are for light backgrounds, so use the colors of the current theme. */
const screenOptions = {
  ...defaultScreenOptions,
  headerStyle: {backgroundColor: Colors.layer.floor1},
  headerTitleStyle: [defaultScreenOptions.headerTitleStyle, {color: Colors.content.primary}],
  cardStyle: {backgroundColor: Colors.layer.floor1},
};

function BugReportFormScreen({navigation, route: {params}}: StackScreenProps<BugReporterParamList, 'Form'>) {
  const [description, setDescription] = useState('');
  const [screenshotUris, setScreenshotUris] = useState(params.screenshotUris ?? []);
  return (
    <BugReporterIssueView
      issueType={params.issueType}
      description={description}
      setDescription={setDescription}
      screenshotUris={screenshotUris}
      setScreenshotUris={setScreenshotUris}
      notice="This sample sends nothing."
      onPressClose={navigation.goBack}
      onPressHelp={() => navigation.navigate('Help')}
      onPressShare={() => {}}
      onPressEditScreenshot={() => {}}
      onPressSendReport={() => new Promise(resolve => setTimeout(resolve, 1000))}
    />
  );
}

/** Shows the views of the bug reporter. The app itself only uses the form. */
export const BugReporterSection = () => (
  <Stack.Navigator screenOptions={screenOptions}>
    <Stack.Screen
      name="Landing"
      options={({navigation}) => ({
        title: 'Bug reporter',
        headerLeft: () => <NavigationBackButton disabled />,
        headerRight: () => (
          <NavigationIconButton
            iconName="edit"
            accessibilityLabel="Draw on a picture"
            onPress={() => navigation.navigate('Drawing')}
          />
        ),
      })}
    >
      {({navigation}) => (
        <BugReporterLandingView
          safeAreaInsets={zeroInsets}
          onPressClose={() => {}}
          onPressHelp={() => navigation.navigate('Help')}
          onContinue={issueType => navigation.navigate('Form', {issueType})}
        />
      )}
    </Stack.Screen>
    <Stack.Screen name="Form" component={BugReportFormScreen} options={{headerShown: false}} />
    <Stack.Screen name="Drawing" options={{headerShown: false}}>
      {({navigation}) => (
        <BugReporterDrawView
          imageUri={sampleImageUrl}
          onPressClose={navigation.goBack}
          onPressSaveDrawing={saved => navigation.replace('Form', {issueType: 'technicalUI', screenshotUris: [saved]})}
        />
      )}
    </Stack.Screen>
    <Stack.Screen
      name="Help"
      options={({navigation}) => ({headerLeft: () => <NavigationBackButton onPress={navigation.goBack} />})}
    >
      {() => (
        <BugReporterHelpView
          sections={[
            {sectionTitle: 'A good report', sectionItems: ['Says what you saw.', 'Says what you had expected.']},
            {sectionTitle: 'Pictures', sectionItems: ['Up to three go along. Mark on them what is wrong.']},
          ]}
        />
      )}
    </Stack.Screen>
  </Stack.Navigator>
);
