// The address alone may bring the same page from the browser's cache, with files that its host no longer has.
document.querySelector('#late a')?.addEventListener('click', (event) => {
  event.preventDefault();
  window.location.reload();
});
