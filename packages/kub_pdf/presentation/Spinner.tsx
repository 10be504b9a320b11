/** Like the app's own, which can't be drawn inside a phone's web view. */
export function Spinner() {
  return (
    <>
      <style>{'@keyframes pdf-spin { to { transform: rotate(360deg) } }'}</style>
      <svg width="40" height="40" viewBox="0 0 40 40" aria-hidden="true" style={style}>
        <circle cx="20" cy="20" r="18" fill="none" stroke="#E11931" strokeWidth="3" strokeDasharray="80 34" />
      </svg>
    </>
  );
}

const style = { margin: 'auto', animation: 'pdf-spin 1100ms linear infinite' };
