import {type ReactElement, type ReactNode, useMemo, useState} from 'react';

import {PortalContext} from './PortalContext';

export function PortalProvider({children}: {children?: ReactNode}) {
  const [elements, setElements] = useState<ReactElement[]>([]);
  const portal = useMemo(
    () => ({
      set: (element: ReactElement, replaced?: ReactElement) =>
        setElements(list =>
          replaced && list.includes(replaced)
            ? list.map(item => (item === replaced ? element : item))
            : [element, ...list],
        ),
      remove: (element: ReactElement) => setElements(list => list.filter(item => item !== element)),
    }),
    [],
  );
  return (
    <PortalContext.Provider value={portal}>
      {children}
      {elements}
    </PortalContext.Provider>
  );
}
