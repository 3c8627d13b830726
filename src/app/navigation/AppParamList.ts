import type {MediaViewerScreenParams} from '../../components/media/MediaViewerScreenParams';

/** The parameters of every route, one line each; every `useNavigation` and `navigationRef` reads them. */
// A type, not an interface: only a type fits the library's lists of parameters.
export type AppParamList = {
  DisabledScreen: undefined;
  LoginScreen: undefined;
  MainStack: undefined;
  MediaViewerScreen: MediaViewerScreenParams;
  RequestPasswordResetScreen: undefined;
  ResetPasswordScreen: {token?: string} | undefined;
};

declare global {
  // eslint-disable-next-line @typescript-eslint/no-namespace -- the navigation library reads its types there
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends AppParamList {}
  }
}
