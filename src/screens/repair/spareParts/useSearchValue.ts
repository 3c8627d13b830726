import {useMemo} from 'react';

import type {CountedSparePart} from '../../../rdx/service/spareParts/toReportItem';

interface SearchOptions {
  searchValue: string;
  spareParts: readonly CountedSparePart[];
}

/** The parts whose name or inventory number contains the text. */
export const useSearchValue = ({searchValue, spareParts}: SearchOptions) =>
  useMemo(() => {
    const wanted = searchValue.toLowerCase();
    return spareParts.filter(({name, id}) => [name, id].some(text => text.toLowerCase().includes(wanted)));
  }, [searchValue, spareParts]);
