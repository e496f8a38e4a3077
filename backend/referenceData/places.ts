/** code|English|ไทย */
export const provinces = `
10|Bangkok|กรุงเทพมหานคร
11|Samut Prakan|สมุทรปราการ
12|Nonthaburi|นนทบุรี
13|Pathum Thani|ปทุมธานี
14|Phra Nakhon Si Ayutthaya|พระนครศรีอยุธยา
15|Ang Thong|อ่างทอง
16|Lop Buri|ลพบุรี
17|Sing Buri|สิงห์บุรี
18|Chai Nat|ชัยนาท
19|Saraburi|สระบุรี
20|Chon Buri|ชลบุรี
21|Rayong|ระยอง
22|Chanthaburi|จันทบุรี
23|Trat|ตราด
24|Chachoengsao|ฉะเชิงเทรา
25|Prachin Buri|ปราจีนบุรี
26|Nakhon Nayok|นครนายก
27|Sa Kaeo|สระแก้ว
30|Nakhon Ratchasima|นครราชสีมา
31|Buri Ram|บุรีรัมย์
32|Surin|สุรินทร์
33|Si Sa Ket|ศรีสะเกษ
34|Ubon Ratchathani|อุบลราชธานี
35|Yasothon|ยโสธร
36|Chaiyaphum|ชัยภูมิ
37|Amnat Charoen|อำนาจเจริญ
38|Bueng Kan|บึงกาฬ
39|Nong Bua Lam Phu|หนองบัวลำภู
40|Khon Kaen|ขอนแก่น
41|Udon Thani|อุดรธานี
42|Loei|เลย
43|Nong Khai|หนองคาย
44|Maha Sarakham|มหาสารคาม
45|Roi Et|ร้อยเอ็ด
46|Kalasin|กาฬสินธุ์
47|Sakon Nakhon|สกลนคร
48|Nakhon Phanom|นครพนม
49|Mukdahan|มุกดาหาร
50|Chiang Mai|เชียงใหม่
51|Lamphun|ลำพูน
52|Lampang|ลำปาง
53|Uttaradit|อุตรดิตถ์
54|Phrae|แพร่
55|Nan|น่าน
56|Phayao|พะเยา
57|Chiang Rai|เชียงราย
58|Mae Hong Son|แม่ฮ่องสอน
60|Nakhon Sawan|นครสวรรค์
61|Uthai Thani|อุทัยธานี
62|Kamphaeng Phet|กำแพงเพชร
63|Tak|ตาก
64|Sukhothai|สุโขทัย
65|Phitsanulok|พิษณุโลก
66|Phichit|พิจิตร
67|Phetchabun|เพชรบูรณ์
70|Ratchaburi|ราชบุรี
71|Kanchanaburi|กาญจนบุรี
72|Suphan Buri|สุพรรณบุรี
73|Nakhon Pathom|นครปฐม
74|Samut Sakhon|สมุทรสาคร
75|Samut Songkhram|สมุทรสงคราม
76|Phetchaburi|เพชรบุรี
77|Prachuap Khiri Khan|ประจวบคีรีขันธ์
80|Nakhon Si Thammarat|นครศรีธรรมราช
81|Krabi|กระบี่
82|Phang-nga|พังงา
83|Phuket|ภูเก็ต
84|Surat Thani|สุราษฎร์ธานี
85|Ranong|ระนอง
86|Chumphon|ชุมพร
90|Songkhla|สงขลา
91|Satun|สตูล
92|Trang|ตรัง
93|Phatthalung|พัทลุง
94|Pattani|ปัตตานี
95|Yala|ยะลา
96|Narathiwat|นราธิวาส`;

/** code|English|ไทย|post codes, the usual one first. A code begins with that of the province. */
export const districts = `
1001|Phra Nakhon|พระนคร|10200
1002|Dusit|ดุสิต|10300,10303
1003|Nong Chok|หนองจอก|10530
1004|Bang Rak|บางรัก|10500
1005|Bang Khen|บางเขน|10220,10230
1006|Bang Kapi|บางกะปิ|10240,10250
1007|Pathum Wan|ปทุมวัน|10330,10110,10120,10400,10500
1008|Pom Prap Sattru Phai|ป้อมปราบศัตรูพ่าย|10100
1009|Phra Khanong|พระโขนง|10260
1010|Min Buri|มีนบุรี|10510
1011|Lat Krabang|ลาดกระบัง|10520
1012|Yan Nawa|ยานนาวา|10120
1013|Samphanthawong|สัมพันธวงศ์|10100
1014|Phaya Thai|พญาไท|10400
1015|Thon Buri|ธนบุรี|10600
1016|Bangkok Yai|บางกอกใหญ่|10600
1017|Huai Khwang|ห้วยขวาง|10310
1018|Khlong San|คลองสาน|10600
1019|Taling Chan|ตลิ่งชัน|10170
1020|Bangkok Noi|บางกอกน้อย|10700
1021|Bang Khun Thian|บางขุนเทียน|10150
1022|Phasi Charoen|ภาษีเจริญ|10160
1023|Nong Khaem|หนองแขม|10160
1024|Rat Burana|ราษฎร์บูรณะ|10140
1025|Bang Phlat|บางพลัด|10700
1026|Din Daeng|ดินแดง|10400
1027|Bueng Kum|บึงกุ่ม|10240,10230
1028|Sathon|สาทร|10120
1029|Bang Sue|บางซื่อ|10800
1030|Chatuchak|จตุจักร|10900
1031|Bang Kho Laem|บางคอแหลม|10120
1032|Prawet|ประเวศ|10250
1033|Khlong Toei|คลองเตย|10110,10260
1034|Suan Luang|สวนหลวง|10250
1035|Chom Thong|จอมทอง|10150
1036|Don Mueang|ดอนเมือง|10210
1037|Ratchathewi|ราชเทวี|10400
1038|Lat Phrao|ลาดพร้าว|10230
1039|Watthana|วัฒนา|10110,10260
1040|Bang Khae|บางแค|10160
1041|Lak Si|หลักสี่|10210
1042|Sai Mai|สายไหม|10220
1043|Khan Na Yao|คันนายาว|10230
1044|Saphan Sung|สะพานสูง|10240,10250
1045|Wang Thonglang|วังทองหลาง|10310
1046|Khlong Sam Wa|คลองสามวา|10510
1047|Bang Na|บางนา|10260
1048|Thawi Watthana|ทวีวัฒนา|10170
1049|Thung Khru|ทุ่งครุ|10140
1050|Bang Bon|บางบอน|10150
1101|Mueang Samut Prakan|เมืองสมุทรปราการ|10270,10280
1102|Bang Bo|บางบ่อ|10560,10550
1103|Bang Phli|บางพลี|10540
1104|Phra Pradaeng|พระประแดง|10130
1105|Phra Samut Chedi|พระสมุทรเจดีย์|10290
1106|Bang Sao Thong|บางเสาธง|10570
1201|Mueang Nonthaburi|เมืองนนทบุรี|11000
1202|Bang Kruai|บางกรวย|11130
1203|Bang Yai|บางใหญ่|11140
1204|Bang Bua Thong|บางบัวทอง|11110
1205|Sai Noi|ไทรน้อย|11150
1206|Pak Kret|ปากเกร็ด|11120
1301|Mueang Pathum Thani|เมืองปทุมธานี|12000
1302|Khlong Luang|คลองหลวง|12120
1303|Thanyaburi|ธัญบุรี|12110,12130
1304|Nong Suea|หนองเสือ|12170
1305|Lat Lum Kaeo|ลาดหลุมแก้ว|12140
1306|Lum Luk Ka|ลำลูกกา|12150,12130
1307|Sam Khok|สามโคก|12160
1401|Phra Nakhon Si Ayutthaya|พระนครศรีอยุธยา|13000
1402|Tha Ruea|ท่าเรือ|13130,18270
1403|Nakhon Luang|นครหลวง|13260
1404|Bang Sai|บางไทร|13190,13290
1405|Bang Ban|บางบาล|13250
1406|Bang Pa-in|บางปะอิน|13160,13180,13170
1407|Bang Pahan|บางปะหัน|13220
1408|Phak Hai|ผักไห่|13120,13280
1409|Phachi|ภาชี|13140
1410|Lat Bua Luang|ลาดบัวหลวง|13230
1411|Wang Noi|วังน้อย|13170
1412|Sena|เสนา|13110
1413|Bang Sai|บางซ้าย|13270
1414|Uthai|อุทัย|13210
1415|Maha Rat|มหาราช|13150
1416|Ban Phraek|บ้านแพรก|13240
1501|Mueang Ang Thong|เมืองอ่างทอง|14000
1502|Chaiyo|ไชโย|14140
1503|Pa Mok|ป่าโมก|14130
1504|Pho Thong|โพธิ์ทอง|14120
1505|Sawaeng Ha|แสวงหา|14150
1506|Wiset Chai Chan|วิเศษชัยชาญ|14110
1507|Samko|สามโก้|14160
1601|Mueang Lop Buri|เมืองลพบุรี|15000,13240,15210,15160
1602|Phatthana Nikhom|พัฒนานิคม|15140,15220,18220
1603|Khok Samrong|โคกสำโรง|15120
1604|Chai Badan|ชัยบาดาล|15130,15230,15190
1605|Tha Wung|ท่าวุ้ง|15150,15180
1606|Ban Mi|บ้านหมี่|15110,15180
1607|Tha Luang|ท่าหลวง|15230
1608|Sa Bot|สระโบสถ์|15240
1609|Khok Charoen|โคกเจริญ|15250
1610|Lam Sonthi|ลำสนธิ|15190,15130
1611|Nong Muang|หนองม่วง|15170
1701|Mueang Sing Buri|เมืองสิงห์บุรี|16000
1702|Bang Rachan|บางระจัน|16130
1703|Khai Bang Rachan|ค่ายบางระจัน|16150
1704|Phrom Buri|พรหมบุรี|16120,16160
1705|Tha Chang|ท่าช้าง|16140
1706|In Buri|อินทร์บุรี|16110
1801|Mueang Chai Nat|เมืองชัยนาท|17000,17120
1802|Manorom|มโนรมย์|17110,17170
1803|Wat Sing|วัดสิงห์|17120
1804|Sapphaya|สรรพยา|17150
1805|Sankhaburi|สรรคบุรี|17140
1806|Hankha|หันคา|17130,17160
1807|Nong Mamong|หนองมะโมง|17120
1808|Noen Kham|เนินขาม|17130
1901|Mueang Saraburi|เมืองสระบุรี|18000
1902|Kaeng Khoi|แก่งคอย|18110,18260
1903|Nong Khae|หนองแค|18140,18230,18250
1904|Wihan Daeng|วิหารแดง|18150
1905|Nong Saeng|หนองแซง|18170
1906|Ban Mo|บ้านหมอ|18130,18270
1907|Don Phut|ดอนพุด|18210
1908|Nong Don|หนองโดน|18190
1909|Phra Phutthabat|พระพุทธบาท|18120
1910|Sao Hai|เสาไห้|18160
1911|Muak Lek|มวกเหล็ก|18180,18220,30130
1912|Wang Muang|วังม่วง|18220
1913|Chaloem Phra Kiat|เฉลิมพระเกียรติ|18000,18240
2001|Mueang Chon Buri|เมืองชลบุรี|20000,20130
2002|Ban Bueng|บ้านบึง|20170,20220
2003|Nong Yai|หนองใหญ่|20190
2004|Bang Lamung|บางละมุง|20150
2005|Phan Thong|พานทอง|20160
2006|Phanat Nikhom|พนัสนิคม|20140
2007|Si Racha|ศรีราชา|20110,20230
2008|Ko Sichang|เกาะสีชัง|20120
2009|Sattahip|สัตหีบ|20180,20250
2010|Bo Thong|บ่อทอง|20270
2011|Ko Chan|เกาะจันทร์|20240
2101|Mueang Rayong|เมืองระยอง|21000,21150,21100,21160
2102|Ban Chang|บ้านฉาง|21130
2103|Klaeng|แกลง|21110,21170,21190,22160
2104|Wang Chan|วังจันทร์|21210
2105|Ban Khai|บ้านค่าย|21120
2106|Pluak Daeng|ปลวกแดง|21140
2107|Khao Chamao|เขาชะเมา|21110
2108|Nikhom Phatthana|นิคมพัฒนา|21180
2201|Mueang Chanthaburi|เมืองจันทบุรี|22000
2202|Khlung|ขลุง|22110,22150
2203|Tha Mai|ท่าใหม่|22120,22170
2204|Pong Nam Ron|โป่งน้ำร้อน|22140
2205|Makham|มะขาม|22150
2206|Laem Sing|แหลมสิงห์|22130,22190,22120
2207|Soi Dao|สอยดาว|22180
2208|Kaeng Hang Maeo|แก่งหางแมว|22160
2209|Na Yai Am|นายายอาม|22170,22160
2210|Khao Khitchakut|เขาคิชฌกูฏ|22210
2301|Mueang Trat|เมืองตราด|23000
2302|Khlong Yai|คลองใหญ่|23110
2303|Khao Saming|เขาสมิง|23150,23130
2304|Bo Rai|บ่อไร่|23140
2305|Laem Ngop|แหลมงอบ|23120
2306|Ko Kut|เกาะกูด|23000
2307|Ko Chang|เกาะช้าง|23170
2401|Mueang Chachoengsao|เมืองฉะเชิงเทรา|24000
2402|Bang Khla|บางคล้า|24110
2403|Bang Nam Priao|บางน้ำเปรี้ยว|24150,24170,24000
2404|Bang Pakong|บางปะกง|24130,24180
2405|Ban Pho|บ้านโพธิ์|24140
2406|Phanom Sarakham|พนมสารคาม|24120
2407|Ratchasan|ราชสาส์น|24120
2408|Sanam Chai Khet|สนามชัยเขต|24160
2409|Plaeng Yao|แปลงยาว|24190
2410|Tha Takiap|ท่าตะเกียบ|24160
2411|Khlong Khuean|คลองเขื่อน|24000,24110
2501|Mueang Prachin Buri|เมืองปราจีนบุรี|25000,25230
2502|Kabin Buri|กบินทร์บุรี|25110,25240
2503|Na Di|นาดี|25220
2506|Ban Sang|บ้านสร้าง|25150
2507|Prachantakham|ประจันตคาม|25130
2508|Si Maha Phot|ศรีมหาโพธิ|25140
2509|Si Mahosot|ศรีมโหสถ|25190
2601|Mueang Nakhon Nayok|เมืองนครนายก|26000
2602|Pak Phli|ปากพลี|26130
2603|Ban Na|บ้านนา|26110
2604|Ongkharak|องครักษ์|26120
2701|Mueang Sa Kaeo|เมืองสระแก้ว|27000
2702|Khlong Hat|คลองหาด|27260
2703|Ta Phraya|ตาพระยา|27180
2704|Wang Nam Yen|วังน้ำเย็น|27210
2705|Watthana Nakhon|วัฒนานคร|27160
2706|Aranyaprathet|อรัญประเทศ|27120
2707|Khao Chakan|เขาฉกรรจ์|27000
2708|Khok Sung|โคกสูง|27120,27180
2709|Wang Sombun|วังสมบูรณ์|27250
3001|Mueang Nakhon Ratchasima|เมืองนครราชสีมา|30000,30310,30280
3002|Khon Buri|ครบุรี|30250
3003|Soeng Sang|เสิงสาง|30330
3004|Khong|คง|30260
3005|Ban Lueam|บ้านเหลื่อม|30350
3006|Chakkarat|จักราช|30230
3007|Chok Chai|โชคชัย|30190
3008|Dan Khun Thot|ด่านขุนทด|30210,36220
3009|Non Thai|โนนไทย|30220
3010|Non Sung|โนนสูง|30160,30420
3011|Kham Sakae Saeng|ขามสะแกแสง|30290
3012|Bua Yai|บัวใหญ่|30120
3013|Prathai|ประทาย|30180
3014|Pak Thong Chai|ปักธงชัย|30150
3015|Phimai|พิมาย|30110
3016|Huai Thalaeng|ห้วยแถลง|30240
3017|Chum Phuang|ชุมพวง|30270
3018|Sung Noen|สูงเนิน|30170,30380
3019|Kham Thale So|ขามทะเลสอ|30280
3020|Sikhio|สีคิ้ว|30140,30340
3021|Pak Chong|ปากช่อง|30130,30320
3022|Nong Bunmak|หนองบุญมาก|30410
3023|Kaeng Sanam Nang|แก้งสนามนาง|30440
3024|Non Daeng|โนนแดง|30360
3025|Wang Nam Khiao|วังน้ำเขียว|30370,30150
3026|Thepharak|เทพารักษ์|30210
3027|Mueang Yang|เมืองยาง|30270
3028|Phra Thong Kham|พระทองคำ|30220
3029|Lam Thamenchai|ลำทะเมนชัย|30270
3030|Bua Lai|บัวลาย|30120
3031|Sida|สีดา|30430
3032|Chaloem Phra Kiat|เฉลิมพระเกียรติ|30230,30000
3101|Mueang Buri Ram|เมืองบุรีรัมย์|31000
3102|Khu Mueang|คูเมือง|31190
3103|Krasang|กระสัง|31160
3104|Nang Rong|นางรอง|31110
3105|Nong Ki|หนองกี่|31210
3106|Lahan Sai|ละหานทราย|31170
3107|Prakhon Chai|ประโคนชัย|31140
3108|Ban Kruat|บ้านกรวด|31180
3109|Phutthaisong|พุทไธสง|31120
3110|Lam Plai Mat|ลำปลายมาศ|31130
3111|Satuek|สตึก|31150
3112|Pakham|ปะคำ|31220
3113|Na Pho|นาโพธิ์|31230
3114|Nong Hong|หนองหงส์|31240
3115|Phlapphla Chai|พลับพลาชัย|31250
3116|Huai Rat|ห้วยราช|31000
3117|Non Suwan|โนนสุวรรณ|31110
3118|Chamni|ชำนิ|31110
3119|Ban Mai Chaiyaphot|บ้านใหม่ไชยพจน์|31120
3120|Non Din Daeng|โนนดินแดง|31260
3121|Ban Dan|บ้านด่าน|31000
3122|Khaen Dong|แคนดง|31150
3123|Chaloem Phra Kiat|เฉลิมพระเกียรติ|31110,31170
3201|Mueang Surin|เมืองสุรินทร์|32000
3202|Chumphon Buri|ชุมพลบุรี|32190
3203|Tha Tum|ท่าตูม|32120
3204|Chom Phra|จอมพระ|32180
3205|Prasat|ปราสาท|32140
3206|Kap Choeng|กาบเชิง|32210
3207|Rattanaburi|รัตนบุรี|32130
3208|Sanom|สนม|32160
3209|Sikhoraphum|ศีขรภูมิ|32110
3210|Sangkha|สังขะ|32150
3211|Lamduan|ลำดวน|32220
3212|Samrong Thap|สำโรงทาบ|32170
3213|Buachet|บัวเชด|32230
3214|Phanom Dong Rak|พนมดงรัก|32140
3215|Si Narong|ศรีณรงค์|32150
3216|Khwao Sinrin|เขวาสินรินทร์|32000
3217|Non Narai|โนนนารายณ์|32130
3301|Mueang Si Sa Ket|เมืองศรีสะเกษ|33000
3302|Yang Chum Noi|ยางชุมน้อย|33190
3303|Kanthararom|กันทรารมย์|33130
3304|Kantharalak|กันทรลักษ์|33110
3305|Khukhan|ขุขันธ์|33140
3306|Phrai Bueng|ไพรบึง|33180
3307|Prang Ku|ปรางค์กู่|33170
3308|Khun Han|ขุนหาญ|33150
3309|Rasi Salai|ราษีไศล|33160
3310|Uthumphon Phisai|อุทุมพรพิสัย|33120
3311|Bueng Bun|บึงบูรพ์|33220
3312|Huai Thap Than|ห้วยทับทัน|33210
3313|Non Khun|โนนคูณ|33250
3314|Si Rattana|ศรีรัตนะ|33240
3315|Nam Kliang|น้ำเกลี้ยง|33130
3316|Wang Hin|วังหิน|33270
3317|Phu Sing|ภูสิงห์|33140
3318|Mueang Chan|เมืองจันทร์|33120
3319|Benchalak|เบญจลักษ์|33110
3320|Phayu|พยุห์|33230
3321|Pho Si Suwan|โพธิ์ศรีสุวรรณ|33120
3322|Sila Lat|ศิลาลาด|33160
3401|Mueang Ubon Ratchathani|เมืองอุบลราชธานี|34000
3402|Si Mueang Mai|ศรีเมืองใหม่|34250
3403|Khong Chiam|โขงเจียม|34220
3404|Khueang Nai|เขื่องใน|34150,34320
3405|Khemarat|เขมราฐ|34170
3407|Det Udom|เดชอุดม|34160
3408|Na Chaluai|นาจะหลวย|34280
3409|Nam Yuen|น้ำยืน|34260
3410|Buntharik|บุณฑริก|34230
3411|Trakan Phuet Phon|ตระการพืชผล|34130
3412|Kut Khaopun|กุดข้าวปุ้น|34270
3414|Muang Sam Sip|ม่วงสามสิบ|34140
3415|Warin Chamrap|วารินชำราบ|34190,34310
3419|Phibun Mangsahan|พิบูลมังสาหาร|34110
3420|Tan Sum|ตาลสุม|34330
3421|Pho Sai|โพธิ์ไทร|34340
3422|Samrong|สำโรง|34360
3424|Don Mot Daeng|ดอนมดแดง|34000
3425|Sirindhorn|สิรินธร|34350
3426|Thung Si Udom|ทุ่งศรีอุดม|34160
3429|Na Yia|นาเยีย|34160
3430|Na Tan|นาตาล|34170
3431|Lao Suea Kok|เหล่าเสือโก้ก|34000
3432|Sawang Wirawong|สว่างวีระวงศ์|34190
3433|Nam Khun|น้ำขุ่น|34260
3501|Mueang Yasothon|เมืองยโสธร|35000
3502|Sai Mun|ทรายมูล|35170
3503|Kut Chum|กุดชุม|35140
3504|Kham Khuean Kaeo|คำเขื่อนแก้ว|35110,35180
3505|Pa Tio|ป่าติ้ว|35150
3506|Maha Chana Chai|มหาชนะชัย|35130
3507|Kho Wang|ค้อวัง|35160
3508|Loeng Nok Tha|เลิงนกทา|35120
3509|Thai Charoen|ไทยเจริญ|35120
3601|Mueang Chaiyaphum|เมืองชัยภูมิ|36000,36240
3602|Ban Khwao|บ้านเขว้า|36170
3603|Khon Sawan|คอนสวรรค์|36140
3604|Kaset Sombun|เกษตรสมบูรณ์|36120
3605|Nong Bua Daeng|หนองบัวแดง|36210
3606|Chatturat|จัตุรัส|36130,36220
3607|Bamnet Narong|บำเหน็จณรงค์|36160,36220
3608|Nong Bua Rawe|หนองบัวระเหว|36250
3609|Thep Sathit|เทพสถิต|36230
3610|Phu Khiao|ภูเขียว|36110
3611|Ban Thaen|บ้านแท่น|36190
3612|Kaeng Khro|แก้งคร้อ|36150
3613|Khon San|คอนสาร|36180
3614|Phakdi Chumphon|ภักดีชุมพล|36260
3615|Noen Sa-nga|เนินสง่า|36130
3616|Sap Yai|ซับใหญ่|36130
3701|Mueang Amnat Charoen|เมืองอำนาจเจริญ|37000
3702|Chanuman|ชานุมาน|37210
3703|Pathum Ratchawongsa|ปทุมราชวงศา|37110
3704|Phana|พนา|37180
3705|Senangkhanikhom|เสนางคนิคม|37290
3706|Hua Taphan|หัวตะพาน|37240
3707|Lue Amnat|ลืออำนาจ|37120
3801|Mueang Bueng Kan|เมืองบึงกาฬ|38000
3802|Phon Charoen|พรเจริญ|38180
3803|So Phisai|โซ่พิสัย|38170
3804|Seka|เซกา|38150
3805|Pak Khat|ปากคาด|38190
3806|Bueng Khong Long|บึงโขงหลง|38220
3807|Si Wilai|ศรีวิไล|38210
3808|Bung Khla|บุ่งคล้า|38000
3901|Mueang Nong Bua Lam Phu|เมืองหนองบัวลำภู|39000
3902|Na Klang|นากลาง|39170,39350
3903|Non Sang|โนนสัง|39140
3904|Si Bun Rueang|ศรีบุญเรือง|39180
3905|Suwannakhuha|สุวรรณคูหา|39270
3906|Na Wang|นาวัง|39170
4001|Mueang Khon Kaen|เมืองขอนแก่น|40000,40260,40002
4002|Ban Fang|บ้านฝาง|40270
4003|Phra Yuen|พระยืน|40320
4004|Nong Ruea|หนองเรือ|40210,40240
4005|Chum Phae|ชุมแพ|40130,40290
4006|Si Chomphu|สีชมพู|40220
4007|Nam Phong|น้ำพอง|40140,40310
4008|Ubolratana|อุบลรัตน์|40250
4009|Kranuan|กระนวน|40170
4010|Ban Phai|บ้านไผ่|40110
4011|Pueai Noi|เปือยน้อย|40340
4012|Phon|พล|40120
4013|Waeng Yai|แวงใหญ่|40330
4014|Waeng Noi|แวงน้อย|40230
4015|Nong Song Hong|หนองสองห้อง|40190
4016|Phu Wiang|ภูเวียง|40150
4017|Mancha Khiri|มัญจาคีรี|40160
4018|Chonnabot|ชนบท|40180
4019|Khao Suan Kwang|เขาสวนกวาง|40280
4020|Phu Pha Man|ภูผาม่าน|40350
4021|Sam Sung|ซำสูง|40170
4022|Khok Pho Chai|โคกโพธิ์ไชย|40160
4023|Nong Na Kham|หนองนาคำ|40150
4024|Ban Haet|บ้านแฮด|40110
4025|Non Sila|โนนศิลา|40110
4029|Wiang Kao|เวียงเก่า|40150
4101|Mueang Udon Thani|เมืองอุดรธานี|41000,41330
4102|Kut Chap|กุดจับ|41250
4103|Nong Wua So|หนองวัวซอ|41220,41360
4104|Kumphawapi|กุมภวาปี|41110,41370
4105|Non Sa-at|โนนสะอาด|41240
4106|Nong Han|หนองหาน|41130,41320
4107|Thung Fon|ทุ่งฝน|41310
4108|Chai Wan|ไชยวาน|41290
4109|Si That|ศรีธาตุ|41230
4110|Wang Sam Mo|วังสามหมอ|41280
4111|Ban Dung|บ้านดุง|41190
4117|Ban Phue|บ้านผือ|41160
4118|Nam Som|น้ำโสม|41210
4119|Phen|เพ็ญ|41150
4120|Sang Khom|สร้างคอม|41260
4121|Nong Saeng|หนองแสง|41340
4122|Na Yung|นายูง|41380
4123|Phibun Rak|พิบูลย์รักษ์|41130
4124|Ku Kaeo|กู่แก้ว|41130
4125|Prachaksinlapakhom|ประจักษ์ศิลปาคม|41110
4201|Mueang Loei|เมืองเลย|42000,42100
4202|Na Duang|นาด้วง|42210
4203|Chiang Khan|เชียงคาน|42110
4204|Pak Chom|ปากชม|42150
4205|Dan Sai|ด่านซ้าย|42120
4206|Na Haeo|นาแห้ว|42170
4207|Phu Ruea|ภูเรือ|42160
4208|Tha Li|ท่าลี่|42140
4209|Wang Saphung|วังสะพุง|42130
4210|Phu Kradueng|ภูกระดึง|42180
4211|Phu Luang|ภูหลวง|42230
4212|Pha Khao|ผาขาว|42240
4213|Erawan|เอราวัณ|42220
4214|Nong Hin|หนองหิน|42190
4301|Mueang Nong Khai|เมืองหนองคาย|43000,43100
4302|Tha Bo|ท่าบ่อ|43110
4305|Phon Phisai|โพนพิสัย|43120
4307|Si Chiang Mai|ศรีเชียงใหม่|43130
4308|Sangkhom|สังคม|43160
4314|Sa Khrai|สระใคร|43100
4315|Fao Rai|เฝ้าไร่|43120
4316|Rattanawapi|รัตนวาปี|43120
4317|Pho Tak|โพธิ์ตาก|43130
4401|Mueang Maha Sarakham|เมืองมหาสารคาม|44000
4402|Kae Dam|แกดำ|44190
4403|Kosum Phisai|โกสุมพิสัย|44140
4404|Kantharawichai|กันทรวิชัย|44150
4405|Chiang Yuen|เชียงยืน|44160
4406|Borabue|บรบือ|44130
4407|Na Chueak|นาเชือก|44170
4408|Phayakkhaphum Phisai|พยัคฆภูมิพิสัย|44110
4409|Wapi Pathum|วาปีปทุม|44120
4410|Na Dun|นาดูน|44180
4411|Yang Sisurat|ยางสีสุราช|44210
4412|Kut Rang|กุดรัง|44130
4413|Chuen Chom|ชื่นชม|44160
4501|Mueang Roi Et|เมืองร้อยเอ็ด|45000
4502|Kaset Wisai|เกษตรวิสัย|45150
4503|Pathum Rat|ปทุมรัตต์|45190
4504|Chaturaphak Phiman|จตุรพักตรพิมาน|45180
4505|Thawat Buri|ธวัชบุรี|45170
4506|Phanom Phrai|พนมไพร|45140
4507|Phon Thong|โพนทอง|45110
4508|Pho Chai|โพธิ์ชัย|45230
4509|Nong Phok|หนองพอก|45210
4510|Selaphum|เสลภูมิ|45120
4511|Suwannaphum|สุวรรณภูมิ|45130
4512|Mueang Suang|เมืองสรวง|45220
4513|Phon Sai|โพนทราย|45240
4514|At Samat|อาจสามารถ|45160
4515|Moei Wadi|เมยวดี|45250
4516|Si Somdet|ศรีสมเด็จ|45000,45280
4517|Changhan|จังหาร|45000
4518|Chiang Khwan|เชียงขวัญ|45000,45170
4519|Nong Hi|หนองฮี|45140
4520|Thung Khao Luang|ทุ่งเขาหลวง|45170
4601|Mueang Kalasin|เมืองกาฬสินธุ์|46000
4602|Na Mon|นามน|46230
4603|Kamalasai|กมลาไสย|46130
4604|Rong Kham|ร่องคำ|46210
4605|Kuchinarai|กุฉินารายณ์|46110
4606|Khao Wong|เขาวง|46160
4607|Yang Talat|ยางตลาด|46120
4608|Huai Mek|ห้วยเม็ก|46170
4609|Sahatsakhan|สหัสขันธ์|46140
4610|Kham Muang|คำม่วง|46180
4611|Tha Khantho|ท่าคันโท|46190
4612|Nong Kung Si|หนองกุงศรี|46220
4613|Somdet|สมเด็จ|46150
4614|Huai Phueng|ห้วยผึ้ง|46240
4615|Sam Chai|สามชัย|46180
4616|Na Khu|นาคู|46160
4617|Don Chan|ดอนจาน|46000
4618|Khong Chai|ฆ้องชัย|46130
4701|Mueang Sakon Nakhon|เมืองสกลนคร|47000,47220,47230
4702|Kusuman|กุสุมาลย์|47210,47230
4703|Kut Bak|กุดบาก|47180
4704|Phanna Nikhom|พรรณานิคม|47130,47220
4705|Phang Khon|พังโคน|47160
4706|Waritchaphum|วาริชภูมิ|47150
4707|Nikhom Nam Un|นิคมน้ำอูน|47270
4708|Wanon Niwat|วานรนิวาส|47120
4709|Kham Ta Kla|คำตากล้า|47250
4710|Ban Muang|บ้านม่วง|47140
4711|Akat Amnuai|อากาศอำนวย|47170
4712|Sawang Daen Din|สว่างแดนดิน|47110,47240
4713|Song Dao|ส่องดาว|47190
4714|Tao Ngoi|เต่างอย|47260
4715|Khok Si Suphan|โคกศรีสุพรรณ|47280
4716|Charoen Sin|เจริญศิลป์|47290
4717|Phon Na Kaeo|โพนนาแก้ว|47230
4718|Phu Phan|ภูพาน|47180
4801|Mueang Nakhon Phanom|เมืองนครพนม|48000
4802|Pla Pak|ปลาปาก|48160
4803|Tha Uthen|ท่าอุเทน|48120
4804|Ban Phaeng|บ้านแพง|48140
4805|That Phanom|ธาตุพนม|48110
4806|Renu Nakhon|เรณูนคร|48170
4807|Na Kae|นาแก|48130
4808|Si Songkham|ศรีสงคราม|48150
4809|Na Wa|นาหว้า|48180
4810|Phon Sawan|โพนสวรรค์|48190
4811|Na Thom|นาทม|48140
4812|Wang Yang|วังยาง|48130
4901|Mueang Mukdahan|เมืองมุกดาหาร|49000
4902|Nikhom Kham Soi|นิคมคำสร้อย|49130
4903|Don Tan|ดอนตาล|49120
4904|Dong Luang|ดงหลวง|49140
4905|Kham Cha-i|คำชะอี|49110
4906|Wan Yai|หว้านใหญ่|49150
4907|Nong Sung|หนองสูง|49160
5001|Mueang Chiang Mai|เมืองเชียงใหม่|50000,50100,50300,50200
5002|Chom Thong|จอมทอง|50160,50240
5003|Mae Chaem|แม่แจ่ม|50270
5004|Chiang Dao|เชียงดาว|50170
5005|Doi Saket|ดอยสะเก็ด|50220
5006|Mae Taeng|แม่แตง|50150,50330
5007|Mae Rim|แม่ริม|50180,50330
5008|Samoeng|สะเมิง|50250
5009|Fang|ฝาง|50110,50320
5010|Mae Ai|แม่อาย|50280
5011|Phrao|พร้าว|50190
5012|San Pa Tong|สันป่าตอง|50120
5013|San Kamphaeng|สันกำแพง|50130
5014|San Sai|สันทราย|50210,50290
5015|Hang Dong|หางดง|50230,50340
5016|Hot|ฮอด|50240
5017|Doi Tao|ดอยเต่า|50260
5018|Omkoi|อมก๋อย|50310
5019|Saraphi|สารภี|50140
5020|Wiang Haeng|เวียงแหง|50350
5021|Chai Prakan|ไชยปราการ|50320
5022|Mae Wang|แม่วาง|50360
5023|Mae On|แม่ออน|50130
5024|Doi Lo|ดอยหล่อ|50160
5025|Galyani Vadhana|กัลยาณิวัฒนา|58130
5101|Mueang Lamphun|เมืองลำพูน|51000,51150
5102|Mae Tha|แม่ทา|51170,51140
5103|Ban Hong|บ้านโฮ่ง|51130
5104|Li|ลี้|51110
5105|Thung Hua Chang|ทุ่งหัวช้าง|51160
5106|Pa Sang|ป่าซาง|51120
5107|Ban Thi|บ้านธิ|51180
5108|Wiang Nong Long|เวียงหนองล่อง|51120
5201|Mueang Lampang|เมืองลำปาง|52000,52100
5202|Mae Mo|แม่เมาะ|52220
5203|Ko Kha|เกาะคา|52130
5204|Soem Ngam|เสริมงาม|52210
5205|Ngao|งาว|52110
5206|Chae Hom|แจ้ห่ม|52120
5207|Wang Nuea|วังเหนือ|52140
5208|Thoen|เถิน|52160,52230
5209|Mae Phrik|แม่พริก|52180,52230
5210|Mae Tha|แม่ทะ|52150
5211|Sop Prap|สบปราบ|52170
5212|Hang Chat|ห้างฉัตร|52190
5213|Mueang Pan|เมืองปาน|52240
5301|Mueang Uttaradit|เมืองอุตรดิตถ์|53000,53170
5302|Tron|ตรอน|53140
5303|Tha Pla|ท่าปลา|53150,53190
5304|Nam Pat|น้ำปาด|53110
5305|Fak Tha|ฟากท่า|53160
5306|Ban Khok|บ้านโคก|53180
5307|Phichai|พิชัย|53120,53220
5308|Laplae|ลับแล|53130,53210
5309|Thong Saen Khan|ทองแสนขัน|53230
5401|Mueang Phrae|เมืองแพร่|54000
5402|Rong Kwang|ร้องกวาง|54140
5403|Long|ลอง|54150
5404|Sung Men|สูงเม่น|54130,54000
5405|Den Chai|เด่นชัย|54110
5406|Song|สอง|54120
5407|Wang Chin|วังชิ้น|54160
5408|Nong Muang Khai|หนองม่วงไข่|54170
5501|Mueang Nan|เมืองน่าน|55000
5502|Mae Charim|แม่จริม|55170
5503|Ban Luang|บ้านหลวง|55190
5504|Na Noi|นาน้อย|55150
5505|Pua|ปัว|55120
5506|Tha Wang Pha|ท่าวังผา|55140
5507|Wiang Sa|เวียงสา|55110
5508|Thung Chang|ทุ่งช้าง|55130
5509|Chiang Klang|เชียงกลาง|55160
5510|Na Muen|นาหมื่น|55180
5511|Santi Suk|สันติสุข|55210
5512|Bo Kluea|บ่อเกลือ|55220
5513|Song Khwae|สองแคว|55160
5514|Phu Phiang|ภูเพียง|55000
5515|Chaloem Phra Kiat|เฉลิมพระเกียรติ|55130
5601|Mueang Phayao|เมืองพะเยา|56000
5602|Chun|จุน|56150
5603|Chiang Kham|เชียงคำ|56110
5604|Chiang Muan|เชียงม่วน|56160
5605|Dok Kham Tai|ดอกคำใต้|56120
5606|Pong|ปง|56140
5607|Mae Chai|แม่ใจ|56130
5608|Phu Sang|ภูซาง|56110
5609|Phu Kamyao|ภูกามยาว|56000
5701|Mueang Chiang Rai|เมืองเชียงราย|57000,57100
5702|Wiang Chai|เวียงชัย|57210
5703|Chiang Khong|เชียงของ|57140
5704|Thoeng|เทิง|57160,57230
5705|Phan|พาน|57120,57280,57250
5706|Pa Daet|ป่าแดด|57190
5707|Mae Chan|แม่จัน|57110,57270,57240
5708|Chiang Saen|เชียงแสน|57150
5709|Mae Sai|แม่สาย|57130,57220
5710|Mae Suai|แม่สรวย|57180
5711|Wiang Pa Pao|เวียงป่าเป้า|57170,57260
5712|Phaya Mengrai|พญาเม็งราย|57290
5713|Wiang Kaen|เวียงแก่น|57310
5714|Khun Tan|ขุนตาล|57340
5715|Mae Fa Luang|แม่ฟ้าหลวง|57110,57240
5716|Mae Lao|แม่ลาว|57250,57000
5717|Wiang Chiang Rung|เวียงเชียงรุ้ง|57210
5718|Doi Luang|ดอยหลวง|57110
5801|Mueang Mae Hong Son|เมืองแม่ฮ่องสอน|58000
5802|Khun Yuam|ขุนยวม|58140
5803|Pai|ปาย|58130
5804|Mae Sariang|แม่สะเรียง|58110
5805|Mae La Noi|แม่ลาน้อย|58120
5806|Sop Moei|สบเมย|58110
5807|Pang Mapha|ปางมะผ้า|58150
6001|Mueang Nakhon Sawan|เมืองนครสวรรค์|60000,60240
6002|Krok Phra|โกรกพระ|60170
6003|Chum Saeng|ชุมแสง|60120,60250
6004|Nong Bua|หนองบัว|60110
6005|Banphot Phisai|บรรพตพิสัย|60180
6006|Kao Liao|เก้าเลี้ยว|60230
6007|Takhli|ตาคลี|60140,60210,60260
6008|Tha Tako|ท่าตะโก|60160
6009|Phaisali|ไพศาลี|60220
6010|Phayuha Khiri|พยุหะคีรี|60130
6011|Lat Yao|ลาดยาว|60150
6012|Tak Fa|ตากฟ้า|60190
6013|Mae Wong|แม่วงก์|60150
6014|Mae Poen|แม่เปิน|60150
6015|Chum Ta Bong|ชุมตาบง|60150
6101|Mueang Uthai Thani|เมืองอุทัยธานี|61000
6102|Thap Than|ทัพทัน|61120
6103|Sawang Arom|สว่างอารมณ์|61150
6104|Nong Chang|หนองฉาง|61110,61170
6105|Nong Khayang|หนองขาหย่าง|61130
6106|Ban Rai|บ้านไร่|61140,61180,61150
6107|Lan Sak|ลานสัก|61160
6108|Huai Khot|ห้วยคต|61170
6201|Mueang Kamphaeng Phet|เมืองกำแพงเพชร|62000,62160
6202|Sai Ngam|ไทรงาม|62150
6203|Khlong Lan|คลองลาน|62180
6204|Khanu Woralaksaburi|ขาณุวรลักษบุรี|62140,62130
6205|Khlong Khlung|คลองขลุง|62120
6206|Phran Kratai|พรานกระต่าย|62110
6207|Lan Krabue|ลานกระบือ|62170
6208|Sai Thong Watthana|ทรายทองวัฒนา|62190
6209|Pang Sila Thong|ปางศิลาทอง|62120
6210|Bueng Samakkhi|บึงสามัคคี|62210
6211|Kosamphi Nakhon|โกสัมพีนคร|62000
6301|Mueang Tak|เมืองตาก|63000
6302|Ban Tak|บ้านตาก|63120
6303|Sam Ngao|สามเงา|63130
6304|Mae Ramat|แม่ระมาด|63140
6305|Tha Song Yang|ท่าสองยาง|63150
6306|Mae Sot|แม่สอด|63110
6307|Phop Phra|พบพระ|63160
6308|Umphang|อุ้มผาง|63170
6309|Wang Chao|วังเจ้า|63180
6401|Mueang Sukhothai|เมืองสุโขทัย|64000,64210,64220
6402|Ban Dan Lan Hoi|บ้านด่านลานหอย|64140
6403|Khiri Mat|คีรีมาศ|64160
6404|Kong Krailat|กงไกรลาศ|64170
6405|Si Satchanalai|ศรีสัชนาลัย|64130,64190
6406|Si Samrong|ศรีสำโรง|64120
6407|Sawankhalok|สวรรคโลก|64110
6408|Si Nakhon|ศรีนคร|64180
6409|Thung Saliam|ทุ่งเสลี่ยม|64150,64230
6501|Mueang Phitsanulok|เมืองพิษณุโลก|65000,65230
6502|Nakhon Thai|นครไทย|65120
6503|Chat Trakan|ชาติตระการ|65170
6504|Bang Rakam|บางระกำ|65140,65240
6505|Bang Krathum|บางกระทุ่ม|65110,65210
6506|Phrom Phiram|พรหมพิราม|65150,65180
6507|Wat Bot|วัดโบสถ์|65160
6508|Wang Thong|วังทอง|65130,65220
6509|Noen Maprang|เนินมะปราง|65190
6601|Mueang Phichit|เมืองพิจิตร|66000,66170
6602|Wang Sai Phun|วังทรายพูน|66180
6603|Pho Prathap Chang|โพธิ์ประทับช้าง|66190
6604|Taphan Hin|ตะพานหิน|66110,66150
6605|Bang Mun Nak|บางมูลนาก|66120,66210
6606|Pho Thale|โพทะเล|66130
6607|Sam Ngam|สามง่าม|66140,66220
6608|Thap Khlo|ทับคล้อ|66150,66230
6609|Sak Lek|สากเหล็ก|66160
6610|Bueng Na Rang|บึงนาราง|66130
6611|Dong Charoen|ดงเจริญ|66210
6612|Wachirabarami|วชิรบารมี|66140,66220
6701|Mueang Phetchabun|เมืองเพชรบูรณ์|67000,67210,67250
6702|Chon Daen|ชนแดน|67150,67190
6703|Lom Sak|หล่มสัก|67110
6704|Lom Kao|หล่มเก่า|67120
6705|Wichian Buri|วิเชียรบุรี|67130,67180
6706|Si Thep|ศรีเทพ|67170
6707|Nong Phai|หนองไผ่|67140,67220
6708|Bueng Sam Phan|บึงสามพัน|67160,67230
6709|Nam Nao|น้ำหนาว|67260
6710|Wang Pong|วังโป่ง|67240
6711|Khao Kho|เขาค้อ|67270,67280
7001|Mueang Ratchaburi|เมืองราชบุรี|70000
7002|Chom Bueng|จอมบึง|70150
7003|Suan Phueng|สวนผึ้ง|70180
7004|Damnoen Saduak|ดำเนินสะดวก|70130,70210
7005|Ban Pong|บ้านโป่ง|70110,70190
7006|Bang Phae|บางแพ|70160
7007|Photharam|โพธาราม|70120
7008|Pak Tho|ปากท่อ|70140
7009|Wat Phleng|วัดเพลง|70170
7010|Ban Kha|บ้านคา|70180
7101|Mueang Kanchanaburi|เมืองกาญจนบุรี|71000,71190
7102|Sai Yok|ไทรโยค|71150
7103|Bo Phloi|บ่อพลอย|71160,71220
7104|Si Sawat|ศรีสวัสดิ์|71250,71220
7105|Tha Maka|ท่ามะกา|71120,71130,70190
7106|Tha Muang|ท่าม่วง|71110,71130,71000
7107|Thong Pha Phumi|ทองผาภูมิ|71180
7108|Sangkhla Buri|สังขละบุรี|71240
7109|Phanom Thuan|พนมทวน|71140,71170
7110|Lao Khwan|เลาขวัญ|71210
7111|Dan Makham Tia|ด่านมะขามเตี้ย|71260
7112|Nong Prue|หนองปรือ|71220
7113|Huai Krachao|ห้วยกระเจา|71170
7201|Mueang Suphan Buri|เมืองสุพรรณบุรี|72000,72210,72230
7202|Doem Bang Nang Buat|เดิมบางนางบวช|72120
7203|Dan Chang|ด่านช้าง|72180
7204|Bang Pla Ma|บางปลาม้า|72150
7205|Si Prachan|ศรีประจันต์|72140
7206|Don Chedi|ดอนเจดีย์|72170,72250
7207|Song Phi Nong|สองพี่น้อง|72110,72190
7208|Sam Chuk|สามชุก|72130
7209|U Thong|อู่ทอง|72160,72220,71170
7210|Nong Ya Sai|หนองหญ้าไซ|72240
7301|Mueang Nakhon Pathom|เมืองนครปฐม|73000
7302|Kamphaeng Saen|กำแพงแสน|73140,73180
7303|Nakhon Chai Si|นครชัยศรี|73120
7304|Don Tum|ดอนตูม|73150
7305|Bang Len|บางเลน|73130,73190
7306|Sam Phran|สามพราน|73110,73210,73160,73220
7307|Phutthamonthon|พุทธมณฑล|73170
7401|Mueang Samut Sakhon|เมืองสมุทรสาคร|74000
7402|Krathum Baen|กระทุ่มแบน|74110,74130
7403|Ban Phaeo|บ้านแพ้ว|74120
7501|Mueang Samut Songkhram|เมืองสมุทรสงคราม|75000
7502|Bang Khonthi|บางคนที|75120
7503|Amphawa|อัมพวา|75110
7601|Mueang Phetchaburi|เมืองเพชรบุรี|76000,76100
7602|Khao Yoi|เขาย้อย|76140
7603|Nong Ya Plong|หนองหญ้าปล้อง|76160
7604|Cha-am|ชะอำ|76120
7605|Tha Yang|ท่ายาง|76130
7606|Ban Lat|บ้านลาด|76150
7607|Ban Laem|บ้านแหลม|76110,76100
7608|Kaeng Krachan|แก่งกระจาน|76170
7701|Mueang Prachuap Khiri Khan|เมืองประจวบคีรีขันธ์|77000,77210
7702|Kui Buri|กุยบุรี|77150
7703|Thap Sakae|ทับสะแก|77130
7704|Bang Saphan|บางสะพาน|77140,77190,77230
7705|Bang Saphan Noi|บางสะพานน้อย|77170
7706|Pran Buri|ปราณบุรี|77120,77220,77160
7707|Hua Hin|หัวหิน|77110
7708|Sam Roi Yot|สามร้อยยอด|77180,77120,77160
8001|Mueang Nakhon Si Thammarat|เมืองนครศรีธรรมราช|80000,80280,80330
8002|Phrom Khiri|พรหมคีรี|80320
8003|Lan Saka|ลานสกา|80230
8004|Chawang|ฉวาง|80150,80260,80250
8005|Phipun|พิปูน|80270
8006|Chian Yai|เชียรใหญ่|80190
8007|Cha-uat|ชะอวด|80180
8008|Tha Sala|ท่าศาลา|80160
8009|Thung Song|ทุ่งสง|80110,80310
8010|Na Bon|นาบอน|80220
8011|Thung Yai|ทุ่งใหญ่|80240
8012|Pak Phanang|ปากพนัง|80140,80330,80370
8013|Ron Phibun|ร่อนพิบูลย์|80130,80350
8014|Sichon|สิชล|80120,80340
8015|Khanom|ขนอม|80210
8016|Hua Sai|หัวไทร|80170
8017|Bang Khan|บางขัน|80360
8018|Tham Phannara|ถ้ำพรรณรา|80260
8019|Chulabhorn|จุฬาภรณ์|80130,80180
8020|Phra Phrom|พระพรหม|80000
8021|Nopphitam|นบพิตำ|80160
8022|Chang Klang|ช้างกลาง|80250
8023|Chaloem Phra Kiat|เฉลิมพระเกียรติ|80190,80290
8101|Mueang Krabi|เมืองกระบี่|81000,81180
8102|Khao Phanom|เขาพนม|81140,80240
8103|Ko Lanta|เกาะลันตา|81150,81120
8104|Khlong Thom|คลองท่อม|81120,81170
8105|Ao Luek|อ่าวลึก|81110
8106|Plai Phraya|ปลายพระยา|81160
8107|Lam Thap|ลำทับ|81190
8108|Nuea Khlong|เหนือคลอง|81130
8201|Mueang Phang-nga|เมืองพังงา|82000
8202|Ko Yao|เกาะยาว|82160,83000
8203|Kapong|กะปง|82170
8204|Takua Thung|ตะกั่วทุ่ง|82130,82140
8205|Takua Pa|ตะกั่วป่า|82110,82190,82220
8206|Khura Buri|คุระบุรี|82150
8207|Thap Put|ทับปุด|82180
8208|Thai Mueang|ท้ายเหมือง|82120,82210
8301|Mueang Phuket|เมืองภูเก็ต|83000,83130,83100
8302|Kathu|กะทู้|83150,83120
8303|Thalang|ถลาง|83110
8401|Mueang Surat Thani|เมืองสุราษฎร์ธานี|84000,84100
8402|Kanchanadit|กาญจนดิษฐ์|84160,84290
8403|Don Sak|ดอนสัก|84220,84160,84340
8404|Ko Samui|เกาะสมุย|84140,84320,84330,84310
8405|Ko Phangan|เกาะพะงัน|84280,84360
8406|Chaiya|ไชยา|84110
8407|Tha Chana|ท่าชนะ|84170
8408|Khiri Rat Nikhom|คีรีรัฐนิคม|84180
8409|Ban Ta Khun|บ้านตาขุน|84230
8410|Phanom|พนม|84250
8411|Tha Chang|ท่าฉาง|84150
8412|Ban Na San|บ้านนาสาร|84120,84270
8413|Ban Na Doem|บ้านนาเดิม|84240
8414|Khian Sa|เคียนซา|84260,84210
8415|Wiang Sa|เวียงสระ|84190
8416|Phrasaeng|พระแสง|84210
8417|Phunphin|พุนพิน|84130
8418|Chai Buri|ชัยบุรี|84350
8419|Vibhavadi|วิภาวดี|84180
8501|Mueang Ranong|เมืองระนอง|85000,85130
8502|La-un|ละอุ่น|85130
8503|Kapoe|กะเปอร์|85120
8504|Kra Buri|กระบุรี|85110
8505|Suk Samran|สุขสำราญ|85120
8601|Mueang Chumphon|เมืองชุมพร|86000,86100,86120,86190
8602|Tha Sae|ท่าแซะ|86140,86190
8603|Pathio|ปะทิว|86160,86210,86230
8604|Lang Suan|หลังสวน|86110,86150
8605|Lamae|ละแม|86170
8606|Phato|พะโต๊ะ|86180
8607|Sawi|สวี|86130
8608|Thung Tako|ทุ่งตะโก|86220
9001|Mueang Songkhla|เมืองสงขลา|90000,90100
9002|Sathing Phra|สทิงพระ|90190
9003|Chana|จะนะ|90130
9004|Na Thawi|นาทวี|90160
9005|Thepha|เทพา|90150,90260
9006|Saba Yoi|สะบ้าย้อย|90210
9007|Ranot|ระโนด|90140
9008|Krasae Sin|กระแสสินธุ์|90270
9009|Rattaphum|รัตภูมิ|90180,90220
9010|Sadao|สะเดา|90120,90170,90240,90320
9011|Hat Yai|หาดใหญ่|90110,90230,90250
9012|Na Mom|นาหม่อม|90310
9013|Khuan Niang|ควนเนียง|90220
9014|Bang Klam|บางกล่ำ|90110
9015|Singhanakhon|สิงหนคร|90330,90280
9016|Khlong Hoi Khong|คลองหอยโข่ง|90230,90115
9101|Mueang Satun|เมืองสตูล|91000,91140
9102|Khuan Don|ควนโดน|91160
9103|Khuan Kalong|ควนกาหลง|91130
9104|Tha Phae|ท่าแพ|91150
9105|La-ngu|ละงู|91110
9106|Thung Wa|ทุ่งหว้า|91120
9107|Manang|มะนัง|91130
9201|Mueang Trang|เมืองตรัง|92000,92190,92170
9202|Kantang|กันตัง|92110
9203|Yan Ta Khao|ย่านตาขาว|92140
9204|Palian|ปะเหลียน|92180,92120,92140
9205|Sikao|สิเกา|92150,92000
9206|Huai Yot|ห้วยยอด|92130,92210,92190
9207|Wang Wiset|วังวิเศษ|92220,92000
9208|Na Yong|นาโยง|92170
9209|Ratsada|รัษฎา|92160,92130
9210|Hat Samran|หาดสำราญ|92120
9301|Mueang Phatthalung|เมืองพัทลุง|93000
9302|Kong Ra|กงหรา|93180,93000
9303|Khao Chaison|เขาชัยสน|93130
9304|Tamot|ตะโหมด|93160
9305|Khuan Khanun|ควนขนุน|93110,93150
9306|Pak Phayun|ปากพะยูน|93120
9307|Si Banphot|ศรีบรรพต|93190
9308|Pa Bon|ป่าบอน|93170
9309|Bang Kaeo|บางแก้ว|93140
9310|Pa Phayom|ป่าพะยอม|93210
9311|Srinagarindra|ศรีนครินทร์|93000
9401|Mueang Pattani|เมืองปัตตานี|94000
9402|Khok Pho|โคกโพธิ์|94120,94180
9403|Nong Chik|หนองจิก|94170
9404|Panare|ปะนาเระ|94130,94190
9405|Mayo|มายอ|94140,94190
9406|Thung Yang Daeng|ทุ่งยางแดง|94140
9407|Sai Buri|สายบุรี|94110,94190
9408|Mai Kaen|ไม้แก่น|94220
9409|Yaring|ยะหริ่ง|94150,94190
9410|Yarang|ยะรัง|94160
9411|Kapho|กะพ้อ|94230
9412|Mae Lan|แม่ลาน|94180
9501|Mueang Yala|เมืองยะลา|95000,95160
9502|Betong|เบตง|95110
9503|Bannang Sata|บันนังสตา|95130
9504|Than To|ธารโต|95150,95170
9505|Yaha|ยะหา|95120
9506|Raman|รามัน|95140
9507|Kabang|กาบัง|95120
9508|Krong Pinang|กรงปินัง|95000
9601|Mueang Narathiwat|เมืองนราธิวาส|96000
9602|Tak Bai|ตากใบ|96110
9603|Bacho|บาเจาะ|96170
9604|Yi-ngo|ยี่งอ|96180
9605|Ra-ngae|ระแงะ|96130,96220
9606|Rueso|รือเสาะ|96150
9607|Si Sakhon|ศรีสาคร|96210
9608|Waeng|แว้ง|96160
9609|Sukhirin|สุคิริน|96190
9610|Su-ngai Kolok|สุไหงโก-ลก|96120
9611|Su-ngai Padi|สุไหงปาดี|96140
9612|Chanae|จะแนะ|96220
9613|Cho-airong|เจาะไอร้อง|96130`;
