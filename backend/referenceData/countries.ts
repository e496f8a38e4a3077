/** code|abbr|country|ประเทศ|nationality|สัญชาติ. Thailand comes first. */
export const countries = `
77|TH|Thailand|ไทย|Thai|ไทย
2|AF|Afghanistan|อัฟกานิสถาน|Afghan|อัฟกานิสถาน
3|AL|Albania|แอลเบเนีย|Albanian|แอลเบเนีย
4|DZ|Algeria|แอลจีเรีย|Algerian|แอลจีเรีย
5|AD|Andorra|อันดอร์รา|Andorran|อันดอร์รา
6|AO|Angola|แองโกลา|Angolan|แองโกลา
7|AG|Antigua and Barbuda|แอนติกาและบาร์บูดา|Antiguan|แอนติกาและบาร์บูดา
8|AR|Argentina|อาร์เจนตินา|Argentine|อาร์เจนตินา
9|AM|Armenia|อาร์เมเนีย|Armenian|อาร์เมเนีย
10|AU|Australia|ออสเตรเลีย|Australian|ออสเตรเลีย
11|AT|Austria|ออสเตรีย|Austrian|ออสเตรีย
12|AZ|Azerbaijan|อาเซอร์ไบจาน|Azerbaijani|อาเซอร์ไบจาน
13|BS|Bahamas|บาฮามาส|Bahamian|บาฮามาส
14|BH|Bahrain|บาห์เรน|Bahraini|บาห์เรน
15|BD|Bangladesh|บังกลาเทศ|Bangladeshi|บังกลาเทศ
16|BB|Barbados|บาร์เบโดส|Barbadian|บาร์เบโดส
17|BY|Belarus|เบลารุส|Belarusian|เบลารุส
18|BE|Belgium|เบลเยียม|Belgian|เบลเยียม
19|BZ|Belize|เบลีซ|Belizean|เบลีซ
20|BJ|Benin|เบนิน|Beninese|เบนิน
21|BT|Bhutan|ภูฏาน|Bhutanese|ภูฏาน
22|BO|Bolivia|โบลิเวีย|Bolivian|โบลิเวีย
23|BA|Bosnia and Herzegovina|บอสเนียและเฮอร์เซโกวีนา|Bosnian|บอสเนีย
24|BW|Botswana|บอตสวานา|Motswana|บอตสวานา
25|BR|Brazil|บราซิล|Brazilian|บราซิล
26|BN|Brunei|บรูไน|Bruneian|บรูไน
27|BG|Bulgaria|บัลแกเรีย|Bulgarian|บัลแกเรีย
28|BF|Burkina Faso|บูร์กินาฟาโซ|Burkinabe|บูร์กินาฟาโซ
29|BI|Burundi|บุรุนดี|Burundian|บุรุนดี
30|KH|Cambodia|กัมพูชา|Cambodian|กัมพูชา
31|CM|Cameroon|แคเมอรูน|Cameroonian|แคเมอรูน
32|CA|Canada|แคนาดา|Canadian|แคนาดา
33|CV|Cape Verde|เคปเวิร์ด|Cape Verdean|เคปเวิร์ด
34|CF|Central African Republic|สาธารณรัฐแอฟริกากลาง|Central African|แอฟริกากลาง
35|TD|Chad|ชาด|Chadian|ชาด
36|CL|Chile|ชิลี|Chilean|ชิลี
37|CN|China|จีน|Chinese|จีน
38|CO|Colombia|โคลอมเบีย|Colombian|โคลอมเบีย
39|KM|Comoros|คอโมโรส|Comorian|คอโมโรส
40|CG|Congo|คองโก|Congolese (Congo)|คองโก
41|CD|Congo (Democratic Republic)|สาธารณรัฐประชาธิปไตยคองโก|Congolese (DR Congo)|คองโก (สาธารณรัฐประชาธิปไตย)
42|CR|Costa Rica|คอสตาริกา|Costa Rican|คอสตาริกา
43|CI|Côte d'Ivoire|โกตดิวัวร์|Ivorian|โกตดิวัวร์
44|HR|Croatia|โครเอเชีย|Croatian|โครเอเชีย
45|CU|Cuba|คิวบา|Cuban|คิวบา
46|CY|Cyprus|ไซปรัส|Cypriot|ไซปรัส
47|CZ|Czechia|เช็กเกีย|Czech|เช็ก
48|DK|Denmark|เดนมาร์ก|Danish|เดนมาร์ก
49|DJ|Djibouti|จิบูตี|Djiboutian|จิบูตี
50|DM|Dominica|โดมินิกา|Dominican (Dominica)|โดมินิกา
51|DO|Dominican Republic|สาธารณรัฐโดมินิกัน|Dominican|โดมินิกัน
52|EC|Ecuador|เอกวาดอร์|Ecuadorian|เอกวาดอร์
53|EG|Egypt|อียิปต์|Egyptian|อียิปต์
54|SV|El Salvador|เอลซัลวาดอร์|Salvadoran|เอลซัลวาดอร์
55|GQ|Equatorial Guinea|อิเควทอเรียลกินี|Equatoguinean|อิเควทอเรียลกินี
56|ER|Eritrea|เอริเทรีย|Eritrean|เอริเทรีย
57|EE|Estonia|เอสโตเนีย|Estonian|เอสโตเนีย
58|SZ|Eswatini|เอสวาตีนี|Swazi|เอสวาตีนี
59|ET|Ethiopia|เอธิโอเปีย|Ethiopian|เอธิโอเปีย
60|FJ|Fiji|ฟิจิ|Fijian|ฟิจิ
61|FI|Finland|ฟินแลนด์|Finnish|ฟินแลนด์
62|FR|France|ฝรั่งเศส|French|ฝรั่งเศส
63|GA|Gabon|กาบอง|Gabonese|กาบอง
64|GM|Gambia|แกมเบีย|Gambian|แกมเบีย
65|GE|Georgia|จอร์เจีย|Georgian|จอร์เจีย
66|DE|Germany|เยอรมนี|German|เยอรมัน
67|GH|Ghana|กานา|Ghanaian|กานา
68|GR|Greece|กรีซ|Greek|กรีก
69|GD|Grenada|เกรเนดา|Grenadian|เกรเนดา
70|GT|Guatemala|กัวเตมาลา|Guatemalan|กัวเตมาลา
71|GN|Guinea|กินี|Guinean|กินี
72|GW|Guinea-Bissau|กินี-บิสเซา|Bissau-Guinean|กินี-บิสเซา
73|GY|Guyana|กายอานา|Guyanese|กายอานา
74|HT|Haiti|เฮติ|Haitian|เฮติ
75|HN|Honduras|ฮอนดูรัส|Honduran|ฮอนดูรัส
76|HK|Hong Kong|ฮ่องกง|Hong Kong|ฮ่องกง
78|HU|Hungary|ฮังการี|Hungarian|ฮังการี
79|IS|Iceland|ไอซ์แลนด์|Icelandic|ไอซ์แลนด์
80|IN|India|อินเดีย|Indian|อินเดีย
81|ID|Indonesia|อินโดนีเซีย|Indonesian|อินโดนีเซีย
82|IR|Iran|อิหร่าน|Iranian|อิหร่าน
83|IQ|Iraq|อิรัก|Iraqi|อิรัก
84|IE|Ireland|ไอร์แลนด์|Irish|ไอริช
85|IL|Israel|อิสราเอล|Israeli|อิสราเอล
86|IT|Italy|อิตาลี|Italian|อิตาลี
87|JM|Jamaica|จาเมกา|Jamaican|จาเมกา
88|JP|Japan|ญี่ปุ่น|Japanese|ญี่ปุ่น
89|JO|Jordan|จอร์แดน|Jordanian|จอร์แดน
90|KZ|Kazakhstan|คาซัคสถาน|Kazakhstani|คาซัคสถาน
91|KE|Kenya|เคนยา|Kenyan|เคนยา
92|KI|Kiribati|คิริบาส|I-Kiribati|คิริบาส
93|XK|Kosovo|โคโซโว|Kosovar|โคโซโว
94|KW|Kuwait|คูเวต|Kuwaiti|คูเวต
95|KG|Kyrgyzstan|คีร์กีซสถาน|Kyrgyzstani|คีร์กีซสถาน
96|LA|Laos|ลาว|Lao|ลาว
97|LV|Latvia|ลัตเวีย|Latvian|ลัตเวีย
98|LB|Lebanon|เลบานอน|Lebanese|เลบานอน
99|LS|Lesotho|เลโซโท|Basotho|เลโซโท
100|LR|Liberia|ไลบีเรีย|Liberian|ไลบีเรีย
101|LY|Libya|ลิเบีย|Libyan|ลิเบีย
102|LI|Liechtenstein|ลิกเตนสไตน์|Liechtensteiner|ลิกเตนสไตน์
103|LT|Lithuania|ลิทัวเนีย|Lithuanian|ลิทัวเนีย
104|LU|Luxembourg|ลักเซมเบิร์ก|Luxembourgish|ลักเซมเบิร์ก
105|MO|Macao|มาเก๊า|Macanese|มาเก๊า
106|MG|Madagascar|มาดากัสการ์|Malagasy|มาดากัสการ์
107|MW|Malawi|มาลาวี|Malawian|มาลาวี
108|MY|Malaysia|มาเลเซีย|Malaysian|มาเลเซีย
109|MV|Maldives|มัลดีฟส์|Maldivian|มัลดีฟส์
110|ML|Mali|มาลี|Malian|มาลี
111|MT|Malta|มอลตา|Maltese|มอลตา
112|MH|Marshall Islands|หมู่เกาะมาร์แชลล์|Marshallese|มาร์แชลล์
113|MR|Mauritania|มอริเตเนีย|Mauritanian|มอริเตเนีย
114|MU|Mauritius|มอริเชียส|Mauritian|มอริเชียส
115|MX|Mexico|เม็กซิโก|Mexican|เม็กซิโก
116|FM|Micronesia|ไมโครนีเซีย|Micronesian|ไมโครนีเซีย
117|MD|Moldova|มอลโดวา|Moldovan|มอลโดวา
118|MC|Monaco|โมนาโก|Monégasque|โมนาโก
119|MN|Mongolia|มองโกเลีย|Mongolian|มองโกเลีย
120|ME|Montenegro|มอนเตเนโกร|Montenegrin|มอนเตเนโกร
121|MA|Morocco|โมร็อกโก|Moroccan|โมร็อกโก
122|MZ|Mozambique|โมซัมบิก|Mozambican|โมซัมบิก
123|MM|Myanmar|เมียนมา|Burmese|เมียนมา
124|NA|Namibia|นามิเบีย|Namibian|นามิเบีย
125|NR|Nauru|นาอูรู|Nauruan|นาอูรู
126|NP|Nepal|เนปาล|Nepali|เนปาล
127|NL|Netherlands|เนเธอร์แลนด์|Dutch|ดัตช์
128|NZ|New Zealand|นิวซีแลนด์|New Zealander|นิวซีแลนด์
129|NI|Nicaragua|นิการากัว|Nicaraguan|นิการากัว
130|NE|Niger|ไนเจอร์|Nigerien|ไนเจอร์
131|NG|Nigeria|ไนจีเรีย|Nigerian|ไนจีเรีย
132|KP|North Korea|เกาหลีเหนือ|North Korean|เกาหลีเหนือ
133|MK|North Macedonia|มาซิโดเนียเหนือ|Macedonian|มาซิโดเนียเหนือ
134|NO|Norway|นอร์เวย์|Norwegian|นอร์เวย์
135|OM|Oman|โอมาน|Omani|โอมาน
136|PK|Pakistan|ปากีสถาน|Pakistani|ปากีสถาน
137|PW|Palau|ปาเลา|Palauan|ปาเลา
138|PS|Palestine|ปาเลสไตน์|Palestinian|ปาเลสไตน์
139|PA|Panama|ปานามา|Panamanian|ปานามา
140|PG|Papua New Guinea|ปาปัวนิวกินี|Papua New Guinean|ปาปัวนิวกินี
141|PY|Paraguay|ปารากวัย|Paraguayan|ปารากวัย
142|PE|Peru|เปรู|Peruvian|เปรู
143|PH|Philippines|ฟิลิปปินส์|Filipino|ฟิลิปปินส์
144|PL|Poland|โปแลนด์|Polish|โปแลนด์
145|PT|Portugal|โปรตุเกส|Portuguese|โปรตุเกส
146|QA|Qatar|กาตาร์|Qatari|กาตาร์
147|RO|Romania|โรมาเนีย|Romanian|โรมาเนีย
148|RU|Russia|รัสเซีย|Russian|รัสเซีย
149|RW|Rwanda|รวันดา|Rwandan|รวันดา
150|KN|Saint Kitts and Nevis|เซนต์คิตส์และเนวิส|Kittitian|เซนต์คิตส์และเนวิส
151|LC|Saint Lucia|เซนต์ลูเซีย|Saint Lucian|เซนต์ลูเซีย
152|VC|Saint Vincent and the Grenadines|เซนต์วินเซนต์และเกรนาดีนส์|Vincentian|เซนต์วินเซนต์และเกรนาดีนส์
153|WS|Samoa|ซามัว|Samoan|ซามัว
154|SM|San Marino|ซานมาริโน|Sammarinese|ซานมาริโน
155|ST|São Tomé and Príncipe|เซาตูเมและปรินซิปี|São Toméan|เซาตูเมและปรินซิปี
156|SA|Saudi Arabia|ซาอุดีอาระเบีย|Saudi|ซาอุดีอาระเบีย
157|SN|Senegal|เซเนกัล|Senegalese|เซเนกัล
158|RS|Serbia|เซอร์เบีย|Serbian|เซอร์เบีย
159|SC|Seychelles|เซเชลส์|Seychellois|เซเชลส์
160|SL|Sierra Leone|เซียร์ราลีโอน|Sierra Leonean|เซียร์ราลีโอน
161|SG|Singapore|สิงคโปร์|Singaporean|สิงคโปร์
162|SK|Slovakia|สโลวาเกีย|Slovak|สโลวัก
163|SI|Slovenia|สโลวีเนีย|Slovenian|สโลวีเนีย
164|SB|Solomon Islands|หมู่เกาะโซโลมอน|Solomon Islander|โซโลมอน
165|SO|Somalia|โซมาเลีย|Somali|โซมาเลีย
166|ZA|South Africa|แอฟริกาใต้|South African|แอฟริกาใต้
167|KR|South Korea|เกาหลีใต้|South Korean|เกาหลีใต้
168|SS|South Sudan|ซูดานใต้|South Sudanese|ซูดานใต้
169|ES|Spain|สเปน|Spanish|สเปน
170|LK|Sri Lanka|ศรีลังกา|Sri Lankan|ศรีลังกา
171|SD|Sudan|ซูดาน|Sudanese|ซูดาน
172|SR|Suriname|ซูรินาเม|Surinamese|ซูรินาเม
173|SE|Sweden|สวีเดน|Swedish|สวีเดน
174|CH|Switzerland|สวิตเซอร์แลนด์|Swiss|สวิส
175|SY|Syria|ซีเรีย|Syrian|ซีเรีย
176|TW|Taiwan|ไต้หวัน|Taiwanese|ไต้หวัน
177|TJ|Tajikistan|ทาจิกิสถาน|Tajikistani|ทาจิกิสถาน
178|TZ|Tanzania|แทนซาเนีย|Tanzanian|แทนซาเนีย
179|TL|Timor-Leste|ติมอร์-เลสเต|Timorese|ติมอร์-เลสเต
180|TG|Togo|โตโก|Togolese|โตโก
181|TO|Tonga|ตองกา|Tongan|ตองกา
182|TT|Trinidad and Tobago|ตรินิแดดและโตเบโก|Trinidadian|ตรินิแดดและโตเบโก
183|TN|Tunisia|ตูนิเซีย|Tunisian|ตูนิเซีย
184|TR|Türkiye|ตุรกี|Turkish|ตุรกี
185|TM|Turkmenistan|เติร์กเมนิสถาน|Turkmen|เติร์กเมนิสถาน
186|TV|Tuvalu|ตูวาลู|Tuvaluan|ตูวาลู
187|UG|Uganda|ยูกันดา|Ugandan|ยูกันดา
188|UA|Ukraine|ยูเครน|Ukrainian|ยูเครน
189|AE|United Arab Emirates|สหรัฐอาหรับเอมิเรตส์|Emirati|เอมิเรตส์
190|GB|United Kingdom|สหราชอาณาจักร|British|อังกฤษ
1|US|United States|สหรัฐอเมริกา|American|อเมริกัน
191|UY|Uruguay|อุรุกวัย|Uruguayan|อุรุกวัย
192|UZ|Uzbekistan|อุซเบกิสถาน|Uzbekistani|อุซเบกิสถาน
193|VU|Vanuatu|วานูอาตู|Ni-Vanuatu|วานูอาตู
194|VA|Vatican City|นครรัฐวาติกัน|Vatican|วาติกัน
195|VE|Venezuela|เวเนซุเอลา|Venezuelan|เวเนซุเอลา
196|VN|Vietnam|เวียดนาม|Vietnamese|เวียดนาม
197|YE|Yemen|เยเมน|Yemeni|เยเมน
198|ZM|Zambia|แซมเบีย|Zambian|แซมเบีย
199|ZW|Zimbabwe|ซิมบับเว|Zimbabwean|ซิมบับเว`;
