import { createContext, useContext } from 'react';

/** Takes how far the content of the screen is scrolled down. */
type ReportScroll = (offset: number) => void;

export const ScrollReportContext = createContext<ReportScroll>(() => {});

/** For scrolling widgets: tells the app bar above whether content lies under it. */
export function useScrollReport(): ReportScroll {
  return useContext(ScrollReportContext);
}

export const ScrolledUnderContext = createContext(false);
