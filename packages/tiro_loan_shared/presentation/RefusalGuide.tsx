import { type ReactNode, useEffect, useState } from 'react';
import { ErrorGuide, ErrorGuideContext } from 'sarvo_ui';
import { useRefusal } from './useElementErrors.ts';

/** Leads the customer to the first of several parts that the back-end has refused. */
export function RefusalGuide({ children }: { readonly children: ReactNode }) {
  const [guide] = useState(() => new ErrorGuide());
  const { validationErrors = [] } = useRefusal();
  useEffect(() => {
    if (validationErrors.length > 0) guide.showFirst();
  }, [guide, validationErrors]);
  return <ErrorGuideContext value={guide}>{children}</ErrorGuideContext>;
}
