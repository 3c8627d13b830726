import type {ReactNode} from 'react';

/** The design kit's gallery is only part of the web build, which is for development and tests. */
export const KitGalleryOrApp = ({children}: {children: ReactNode}) => children;
