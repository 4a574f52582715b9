/** What a visitor can choose; the phone's frame gets it as its address. */
const choices = {
  look: ['about', 'share', 'homes', 'group', 'panel', 'glintra', 'protect', 'orders'],
  theme: ['yellow', 'black', 'blue'],
  direction: ['ltr', 'rtl'],
  edition: ['overseas', 'mainland'],
  width: ['390', '320', '430'],
  font: ['1', '1.3', '2'],
};

const form = document.getElementById('choice') as HTMLFormElement;
const phone = document.getElementById('phone') as HTMLIFrameElement;

for (const [name, values] of Object.entries(choices)) {
  const label = document.createElement('label');
  const select = document.createElement('select');
  select.name = name;
  for (const value of values) select.add(new Option(value));
  label.append(name, select);
  form.append(label);
}

function draw() {
  const chosen = new URLSearchParams([...new FormData(form)].map(([name, value]) => [name, String(value)]));
  phone.style.width = `${chosen.get('width')}px`;
  phone.src = `galleryPhone.html?${chosen}`;
}

form.addEventListener('change', draw);
draw();
