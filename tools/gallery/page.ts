const entry = new URLSearchParams(location.search).get('entry');

if (entry === null) import('./list').then(({ showList }) => showList());
else import('./stage').then(({ showEntry }) => showEntry(entry));
