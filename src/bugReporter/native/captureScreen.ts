export {captureScreen} from '../../platform/captureView';
