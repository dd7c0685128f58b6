/** Name, length in feet, price of a new one in thousands of dollars. */
export type Model = [name: string, lengthFt: number, newPrice: number];

/**
 * Three levels: make, then boat class, then the models of that class, so one make can stand under
 * several classes. The class keys are the strings that index PROFILES, and a new class needs an
 * entry there too. Both tables are plain string records, so the compiler accepts a misspelt class
 * and the lookup yields undefined at run time. The two numbers of a tuple are told apart by
 * position alone, and swapping them still compiles. Take the length from the second place, not
 * from digits in the name: one "40" here is 38.5 ft long. A price of 36 means 36,000 dollars,
 * whereas Boat.price counts single dollars.
 */
export const MAKES: Record<string, Record<string, Model[]>> = {
  'Sea Ray': {
    'power-bowrider': [
      ['SPX 190', 19.5, 52],
      ['SPX 210', 21, 62],
      ['SLX 260', 26, 165],
      ['SLX 280', 28.5, 225],
      ['Sundeck 240', 24, 98],
    ],
    'power-cruiser': [
      ['Sundancer 260', 26, 140],
      ['Sundancer 290', 29, 205],
      ['Sundancer 320', 32, 330],
      ['Sundancer 350', 35.5, 440],
      ['Sundancer 370', 37.5, 560],
    ],
    'power-motoryacht': [
      ['Fly 460', 46, 1150],
      ['Sedan Bridge 440', 44, 690],
    ],
  },
  'Boston Whaler': {
    'power-saltfish': [
      ['Montauk 150', 15.5, 36],
      ['Montauk 170', 17, 45],
      ['Montauk 210', 21, 78],
    ],
    'power-center': [
      ['Dauntless 180', 18, 76],
      ['Outrage 230', 23, 145],
      ['Outrage 280', 28, 265],
      ['Outrage 330', 33, 470],
      ['Outrage 380', 38, 760],
    ],
    'power-dualconsole': [
      ['Vantage 230', 23, 150],
      ['Vantage 280', 28, 285],
      ['Vantage 320', 32, 440],
    ],
    'power-sportfish': [
      ['Conquest 285', 28.5, 310],
      ['Conquest 345', 34.5, 610],
    ],
  },
  'Grady White': {
    'power-center': [
      ['Fisherman 180', 18.5, 75],
      ['Fisherman 236', 23.5, 135],
      ['Canyon 271', 27, 235],
      ['Canyon 306', 30.5, 330],
      ['Canyon 336', 33.5, 470],
    ],
    'power-dualconsole': [
      ['Freedom 215', 21.5, 105],
      ['Freedom 235', 23.5, 150],
      ['Freedom 285', 28, 275],
    ],
    'power-sportfish': [
      ['Seafarer 228', 24.5, 150],
      ['Marlin 300', 30.5, 345],
      ['Express 330', 33.5, 520],
    ],
  },
  Cobalt: {
    'power-bowrider': [
      ['CS22', 22, 92],
      ['200S', 20, 68],
      ['R6', 26.5, 165],
      ['R8', 28, 215],
      ['R30', 30, 285],
      ['A29', 29, 295],
    ],
  },
  Scout: {
    'power-center': [
      ['175 Sportfish', 17.5, 46],
      ['235 XSF', 23.5, 135],
      ['300 LXF', 30, 340],
      ['355 LXF', 35.5, 580],
    ],
    'power-dualconsole': [
      ['215 Dorado', 21.5, 88],
      ['255 Dorado', 25.5, 165],
    ],
    'power-bay': [['231 XS Bay', 23, 98]],
  },
  Pursuit: {
    'power-center': [
      ['C 260', 26, 205],
      ['S 288', 28, 290],
      ['S 328', 32.5, 410],
      ['S 378', 37.5, 690],
    ],
    'power-dualconsole': [
      ['DC 266', 26.5, 235],
      ['DC 326', 32.5, 470],
    ],
    'power-sportfish': [
      ['OS 325', 32.5, 480],
      ['OS 385', 38.5, 840],
    ],
  },
  Robalo: {
    'power-center': [
      ['R180', 18.5, 42],
      ['R222', 22, 79],
      ['R272', 27, 158],
      ['R302', 30, 235],
    ],
    'power-dualconsole': [
      ['R207', 20.5, 62],
      ['R247', 24.5, 118],
    ],
    'power-bay': [
      ['246 Cayman', 24.5, 92],
      ['206 Cayman', 20.5, 56],
    ],
  },
  'Sea Hunt': {
    'power-center': [
      ['Ultra 250', 25, 88],
      ['Ultra 255', 25.5, 112],
      ['Gamefish 27', 27, 172],
    ],
    'power-bay': [
      ['BX 22 BR', 22, 66],
      ['BX 25 FS', 25, 105],
    ],
  },
  Contender: {
    'power-center': [
      ['25 Tournament', 25, 190],
      ['32 ST', 32, 390],
      ['39 ST', 39, 720],
    ],
    'power-bay': [['24 Sport', 24, 145]],
  },
  Yellowfin: {
    'power-center': [
      ['32 Offshore', 32, 420],
      ['36 Offshore', 36, 640],
    ],
    'power-bay': [['24 Bay', 24, 165]],
  },
  Regulator: {
    'power-center': [
      ['23', 23, 175],
      ['28', 28, 300],
      ['31', 31, 410],
      ['37', 37, 790],
    ],
  },
  Everglades: {
    'power-center': [
      ['243cc', 24, 170],
      ['273cc', 27, 255],
      ['335cc', 33, 460],
    ],
  },
  'Key West': {
    'power-saltfish': [
      ['1720 CC', 17, 34],
      ['189 FS', 18.5, 42],
      ['203 FS', 20, 54],
    ],
    'power-bay': [
      ['210 BR', 21, 58],
      ['230 BR', 23, 71],
    ],
  },
  'Carolina Skiff': {
    'power-saltfish': [
      ['198 DLV', 19.5, 33],
      ['218 DLV', 21.5, 39],
    ],
    'small-skiff': [
      ['J16', 16, 15],
      ['16 JVX', 16.5, 19],
      ['18 JVX', 18, 22],
    ],
  },
  Bayliner: {
    'power-bowrider': [
      ['VR4', 18.5, 34],
      ['VR5', 20, 41],
      ['VR6', 22, 52],
    ],
    'power-deck': [
      ['Element E18', 18, 25],
      ['Element M19', 19, 32],
    ],
    'power-cuddy': [
      ['185 Cuddy', 18.5, 30],
      ['VR5 Cuddy', 20, 47],
    ],
    'power-express': [['Ciera 8', 26, 110]],
  },
  Chaparral: {
    'power-bowrider': [
      ['19 SSi', 19, 46],
      ['21 SSi', 21, 58],
      ['23 SSi', 23, 82],
      ['267 SSX', 27, 145],
    ],
    'power-express': [
      ['270 Signature', 28, 168],
      ['310 Signature', 32, 255],
    ],
    'power-deck': [['243 VRX', 24, 88]],
  },
  Crownline: {
    'power-bowrider': [
      ['E 205 XS', 20.5, 62],
      ['E 235 XS', 23.5, 89],
      ['280 SS', 28, 165],
    ],
    'power-express': [['264 CR', 27, 128]],
  },
  Regal: {
    'power-bowrider': [
      ['LS2', 20.5, 64],
      ['LS4', 23, 98],
      ['LX4', 24, 110],
    ],
    'power-express': [
      ['26 XO', 27, 175],
      ['33 SAV', 33, 390],
      ['36 Grande Coupe', 38, 560],
    ],
  },
  'Four Winns': {
    'power-bowrider': [
      ['HD3', 22, 72],
      ['HD5', 24, 92],
      ['H260', 26, 125],
    ],
    'power-express': [['Vista 275', 27, 155]],
  },
  Stingray: {
    'power-bowrider': [
      ['191 DC', 19, 38],
      ['201 DC', 20, 44],
    ],
    'power-deck': [
      ['192 SC', 19.5, 36],
      ['212 SC', 21.5, 47],
    ],
    'power-cuddy': [
      ['208 CR', 20.5, 46],
      ['225 SE', 22.5, 58],
    ],
  },
  Hurricane: {
    'power-deck': [
      ['SunDeck 185', 18.5, 45],
      ['SunDeck 2200', 22, 72],
      ['SunDeck 2600', 26, 108],
    ],
  },
  Bennington: {
    'power-pontoon': [
      ['18 SL', 18, 32],
      ['22 SSX', 22, 52],
      ['22 LSB', 22, 68],
      ['23 RSB', 24, 105],
      ['25 QX', 27, 185],
    ],
  },
  Harris: {
    'power-pontoon': [
      ['Cruiser 210', 21, 46],
      ['Solstice 230', 23, 88],
      ['Crowne 250', 25, 165],
    ],
  },
  'Sun Tracker': {
    'power-pontoon': [
      ['Bass Buggy 18', 18, 25],
      ['Party Barge 20', 20, 32],
      ['Party Barge 22', 22, 41],
    ],
  },
  Barletta: {
    'power-pontoon': [
      ['Cabrio 22', 22, 72],
      ['Lusso 23', 23, 112],
      ['Corsa 25', 25, 98],
    ],
  },
  Malibu: {
    'power-skiwake': [
      ['Wakesetter 21 LX', 21, 118],
      ['Wakesetter 23 LSV', 23, 165],
      ['25 LSV', 25, 195],
    ],
  },
  MasterCraft: {
    'power-skiwake': [
      ['NXT22', 22, 98],
      ['X24', 24, 205],
      ['ProStar', 20, 125],
      ['XT23', 23, 160],
    ],
  },
  Nautique: {
    'power-skiwake': [
      ['Super Air G23', 23, 235],
      ['Super Air GS22', 22, 165],
      ['Ski Nautique', 20, 120],
    ],
  },
  Axis: {
    'power-skiwake': [
      ['A20', 20, 82],
      ['T23', 23, 104],
    ],
  },
  Yamaha: {
    'power-jet': [
      ['SX195', 19, 42],
      ['AR220', 22, 68],
      ['255 XD', 25, 98],
    ],
    'power-pwc': [
      ['VX Cruiser', 11, 13],
      ['FX Cruiser', 11.5, 18],
      ['GP1800R', 11, 18],
      ['EX Deluxe', 10, 10],
    ],
  },
  'Sea-Doo': {
    'power-pwc': [
      ['Spark Trixx', 9, 9],
      ['GTI 130', 10.9, 11],
      ['GTX 230', 11.3, 17],
      ['RXP-X 325', 10.9, 20],
      ['Fish Pro', 12.3, 19],
    ],
    'power-pontoon': [
      ['Switch 18', 18, 35],
      ['Switch 21', 21, 45],
    ],
  },
  Kawasaki: {
    'power-pwc': [
      ['Ultra 310LX', 11, 19],
      ['STX 160', 10.3, 12],
    ],
  },
  Scarab: {
    'power-jet': [
      ['165 ID', 16, 36],
      ['195 ID', 19, 49],
      ['255 Open', 25, 92],
    ],
  },
  Tracker: {
    'power-bass': [
      ['Pro Team 175', 17.5, 24],
      ['Pro Team 195', 19, 34],
    ],
    'power-aluminumfish': [
      ['Pro Guide V-16', 16.5, 26],
      ['Targa V-18', 18.5, 42],
    ],
    'small-jon': [
      ['Grizzly 1448', 14, 8],
      ['Grizzly 1654', 16, 15],
      ['Topper 1236', 12, 2],
    ],
  },
  Lund: {
    'power-aluminumfish': [
      ['Fury 1625', 16, 26],
      ['Impact 1775', 17.5, 41],
      ['Pro-V 1875', 18.9, 64],
      ['Pro-V 2075', 20.5, 82],
    ],
    'small-jon': [['Jon Boat 1448', 14, 4]],
  },
  Alumacraft: {
    'power-aluminumfish': [
      ['Competitor 165', 16.5, 32],
      ['Trophy 185', 18.5, 52],
    ],
  },
  Ranger: {
    'power-bass': [
      ['Z185', 18.5, 52],
      ['Z519', 19.5, 78],
      ['Z521', 21, 95],
    ],
    'power-bay': [['2510 Bay', 25, 105]],
  },
  Nitro: {
    'power-bass': [
      ['Z17', 17.5, 32],
      ['Z19', 19, 48],
      ['Z21', 21, 72],
    ],
  },
  Skeeter: {
    'power-bass': [
      ['ZX200', 20, 72],
      ['FXR21', 21, 98],
    ],
  },
  'Bay & Sea': {
    'small-skiff': [
      ['16" Skiff', 16, 19],
      ['18" Skiff', 18, 26],
    ],
  },
  'Chris-Craft': {
    'power-bowrider': [
      ['Launch 25', 25, 150],
      ['Launch 28', 28, 235],
    ],
    'power-center': [['Catalina 28', 28, 250]],
    'power-cuddy': [['Corsair 27', 27, 215]],
  },
  Formula: {
    'power-bowrider': [
      ['240 BR', 24, 145],
      ['310 BR', 31, 290],
    ],
    'power-cruiser': [
      ['34 PC', 35, 480],
      ['45 Yacht', 46, 1250],
    ],
  },
  Tiara: {
    'power-express': [
      ['3100 Coronet', 32, 385],
      ['3600 Open', 36, 520],
    ],
    'power-cruiser': [['C44 Coupe', 44, 1150]],
    'power-sportfish': [['3800 Open', 40, 760]],
  },
  'Cruisers Yachts': {
    'power-cruiser': [
      ['338 CX', 34, 460],
      ['42 Cantius', 42, 980],
      ['390 Express Coupe', 40, 690],
    ],
  },
  Carver: {
    'power-motoryacht': [
      ['C37 Coupe', 38, 540],
      ['C43 Coupe', 43, 860],
      ['C52 Command Bridge', 53, 1450],
    ],
  },
  Viking: {
    'power-sportfish': [
      ['38 Billfish', 39, 1250],
      ['48 Convertible', 49, 2600],
      ['54 Convertible', 54, 3500],
    ],
  },
  Hatteras: {
    'power-sportfish': [['GT45 Express', 46, 2100]],
    'power-motoryacht': [
      ['M60', 60, 3900],
      ['53 Motor Yacht', 53, 2400],
    ],
  },
  'Ranger Tugs': {
    'power-trawler': [
      ['R-23', 23, 175],
      ['R-27', 27, 245],
      ['R-29 CB', 29, 365],
      ['R-31 S', 31, 410],
    ],
  },
  'Nordic Tugs': {
    'power-trawler': [
      ['34', 34, 520],
      ['42', 42, 890],
    ],
  },
  'Grand Banks': {
    'power-trawler': [
      ['36 Classic', 36, 620],
      ['42 Classic', 42, 880],
      ['47 Heritage', 47, 1350],
    ],
  },
  'Back Cove': {
    'power-downeast': [
      ['29', 29, 365],
      ['34O', 34, 540],
      ['372', 37, 720],
    ],
  },
  Sabre: {
    'power-downeast': [
      ['38 Salon Express', 38, 890],
      ['45 Salon Express', 45, 1500],
    ],
  },
  Duffy: {
    'power-electric': [
      ['18 Snug Harbor', 18, 46],
      ['22 Cuddy', 22, 74],
      ['22 Bay Island', 22, 89],
    ],
  },
  Gibson: {
    'power-houseboat': [
      ['41 Classic', 41, 260],
      ['50 Classic', 50, 340],
      ['5900 Cabin Yacht', 59, 520],
    ],
  },
  Catalina: {
    'sail-sloop': [
      ['275 Sport', 27.5, 95],
      ['315', 31, 190],
      ['355', 35.5, 285],
      ['425', 42.5, 430],
    ],
    'sail-daysailer': [
      ['22 Sport', 21.5, 32],
      ['Capri 22', 22, 38],
    ],
  },
  Beneteau: {
    'sail-cruiser': [
      ['Oceanis 30.1', 30, 165],
      ['Oceanis 38.1', 38, 290],
      ['Oceanis 46.1', 46, 490],
    ],
    'sail-racer': [
      ['First 27 SE', 27, 125],
      ['First 36', 36, 330],
    ],
    'power-trawler': [
      ['Swift Trawler 35', 35, 520],
      ['Swift Trawler 41', 41, 790],
    ],
  },
  Jeanneau: {
    'sail-cruiser': [
      ['Sun Odyssey 349', 34, 220],
      ['Sun Odyssey 410', 41, 360],
      ['Sun Odyssey 490', 49, 560],
    ],
    'power-cruiser': [
      ['NC 1095', 34, 350],
      ['Leader 30', 30, 210],
    ],
  },
  Hunter: {
    'sail-sloop': [
      ['33', 33, 185],
      ['36', 36, 235],
    ],
    'sail-daysailer': [
      ['15', 15, 13],
      ['216', 21.5, 28],
    ],
  },
  'J/Boats': {
    'sail-racer': [
      ['J/70', 23, 68],
      ['J/88', 29, 190],
      ['J/109', 35.5, 290],
    ],
  },
  'Island Packet': {
    'sail-cruiser': [
      ['349', 35, 420],
      ['420', 44, 620],
    ],
    'sail-ketch': [['45 Ketch', 45, 640]],
  },
  Hinckley: {
    'power-downeast': [['Picnic Boat 36', 36, 950]],
    'sail-ketch': [['Bermuda 40', 40.7, 780]],
  },
  Lagoon: {
    'sail-catamaran': [
      ['40', 38.5, 480],
      ['42', 42, 620],
      ['46', 46, 860],
    ],
  },
  Leopard: {
    'sail-catamaran': [
      ['42', 41.5, 640],
      ['45', 45, 830],
      ['50', 50.5, 1150],
    ],
  },
  'Fountaine Pajot': {
    'sail-catamaran': [
      ['Lucia 40', 38.5, 540],
      ['Elba 45', 44, 880],
    ],
  },
  Hobie: {
    'small-kayak': [
      ['Mirage Compass', 12, 3],
      ['Mirage Outback', 13, 4],
      ['Pro Angler 14', 13.7, 5],
    ],
    'sail-daysailer': [
      ['Hobie 16', 16.5, 14],
      ['Getaway', 16.5, 13],
    ],
  },
  'Old Town': {
    'small-kayak': [
      ['Sportsman 120', 12, 2],
      ['Topwater 106', 10.5, 2],
      ['Discovery 169', 16.8, 2],
    ],
  },
  Zodiac: {
    'small-inflatable': [
      ['Cadet 310', 10, 4],
      ['Medline 580', 19, 68],
      ['Open 5.5', 18, 48],
    ],
  },
  Highfield: {
    'small-inflatable': [
      ['CL 290', 9.5, 6],
      ['CL 340', 11, 8],
      ['SP 560', 18.5, 45],
    ],
  },
  'Walker Bay': {
    'small-dinghy': [
      ['8', 8, 2],
      ['Generation 360', 11.5, 18],
    ],
  },
  Laser: {
    'small-dinghy': [
      ['Standard', 13.8, 8],
      ['Bahia', 15, 11],
    ],
  },
};
