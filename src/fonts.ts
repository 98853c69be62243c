import './fonts.css'

/** Asked for before all other code runs, so that they are here for the first text: it would have to be laid out twice. */
for (const weight of [400, 600]) document.fonts.load(`${weight} 1em "Baloo 2"`, 'Phòng trọ')
