import {SemanticColors} from './SemanticColors';
import {TextColors} from './TextColors';
import {TransparentColors} from './TransparentColors';

/** Every colour of the app. */
export const Colors = {...TextColors, ...TransparentColors, ...SemanticColors};
