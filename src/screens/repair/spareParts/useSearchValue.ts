import {useMemo} from 'react';

import {matchesSearch} from '../../../components/search/matchesSearch';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toSparePartReportItem';

interface SparePartSearchOptions {
  searchValue: string;
  spareParts: readonly CountedSparePart[];
}

/** Returns the spare parts whose name or ID contains the search text. */
export const useSearchValue = ({searchValue, spareParts}: SparePartSearchOptions) =>
  useMemo(() => spareParts.filter(({name, id}) => matchesSearch(searchValue, name, id)), [searchValue, spareParts]);
