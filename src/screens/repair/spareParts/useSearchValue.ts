import {useMemo} from 'react';

import {matchesSearch} from '../../../components/search/matchesSearch';
import type {CountedSparePart} from '../../../rdx/service/spareParts/toReportItem';

interface SearchOptions {
  searchValue: string;
  spareParts: readonly CountedSparePart[];
}

/** Returns the spare parts whose name or ID contains the search text. */
export const useSearchValue = ({searchValue, spareParts}: SearchOptions) =>
  useMemo(() => spareParts.filter(({name, id}) => matchesSearch(searchValue, name, id)), [searchValue, spareParts]);
