import {SemanticColors} from './SemanticColors';
import {TextColors} from './TextColors';
import {TransparentColors} from './TransparentColors';

/** All colors of the app. */
export const Colors = {...TextColors, ...TransparentColors, ...SemanticColors};
