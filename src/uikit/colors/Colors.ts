import {SemanticColors} from './SemanticColors';
import {TextColors} from './TextColors';
import {TransparentColors} from './TransparentColors';

export const Colors = {...TextColors, ...TransparentColors, ...SemanticColors};
