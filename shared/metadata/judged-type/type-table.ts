// Written by tools/types/learn.mjs.
import type { LearntTable } from '../last-days/learnt-signs.ts';

export const TYPE_TABLE: LearntTable = {
  scale: 0.03276,
  lines: `!99	IDX;NIG5=h
!99 99	-6Z2QQQ3?Y
!99 999	@@RUPF'SK^
!99 9999	OAi48:V53_
!99 feb	YK[GCDCIZ5
!99 jan	HIHIbd@ID4
!99 rue	YTDCEDCE<^
!999	>PP6X52BJu
!999 99	JGR1aJQ:]C
!999 999	C8WP_?<^V;
!999 9999	:9==lAM<8U
!999 99999	>cDDS@>^X2
!999 9999999	FIEK<BJKIl
!9999	GFT1X/[SCS
!9999 99	A'+HT;cEHM
!9999 9999	@RT8RW)^8T
!99999	ZQE=TG=J<g
!99999 99	ULHJGGBJEg
!99999 99999	EIJHIIIKFg
!99999 johor	JLJNJJMNLe
!999999	ZBUAW9GC@b
!9999999	=VWBAI3A8t
!99999999	NAr@;L2<?G
!999999999	IFm,H1-:0=
!9999999999	FCFG>VEIHg
!999999999999	KLKMKLLMSe
!99999999t	EIIJG>IIFl
!99lb	JKHLIHILIg
!99lb 99	JKHLIHILIg
!9f	6;TWONO5a@
!9o99	=B=A=:=Er;
!abn	C=KeAJGJMR
!abn 99	C=KeAJGJMR
!academy	92P440,wQ6
!account	9>A:tU1@4S
!acorns	AEBCDOV[7S
!acte	KJECJIgEIA
!acte de	KJECJIgEIA
!address	Q<R>CT6DUa
!admission	KMJJLfEOGF
!advice	XEG?fC@G=I
!affidavit	MNHHKIeJIC
!agreement	=BD[O9w8M5
!air	JKLJIHKKKg
!air waybill	JKLJHHKJKg
!al	^VUVTK4JU#
!al noor	J_KFaCJZC7
!all	NGB7D;_]AQ
!alta	?FXGDm9BG6
!amount	QUEBcaDIP.
!and	8D.ZQJa/NY
!animal	AB<@CE8@@t
!ann	KLLIBGJKCf
!annual	P=GaT8M@QI
!application	;=JX?:>TPb
!apt	d9@>SV;CNI
!as	KBDE9@ZJj/
!assessment	G[M[F_@H@:
!assignment	GIIDVH]E^4
!association	FHIiCENBCE
!assurance	~C;C:<9CD,
!assurance plc	fLFLIHBJFD
!attendance	HLJGHQ@iEH
!attestation	DJ[_JC<=^=
!attorney	KMLDEKiJJB
!authority	BdMaD=FB@B
!auto	^FJFPA;JAa
!balance	HLKH_UZHE8
!banco	?DCCpC:HD3
!bank	8>=4~?6A1-
!bank ltd	CEF@qGFK?8
!barn	LKLKHIHLFh
!be	IMKJKmBBD;
!bend	QHHbUHDKF<
!benefits	eCF@A9?C8i
!berhad	bKLF]KDIG9
!besi	MLNM@MLIMf
!bhd	SKKKJ?JKWf
!bill	^S?24I7C;q
!birch	DMHa<[=IFI
!birth	7<K@C.mCSR
!birth 99	LNbNNG9WLK
!birth certificate	DFPHL9h;H>
!blanca	EDFGmFAXC0
!blood	DH[HBiDHC2
!blue	HIJFQD@eCM
!board	SDRABI5fRC
!board of	XG?GHB>dV:
!borrower	LKMIeMGLJ?
!box	W>E@4SXaWD
!box 9999	VJJIEJ^JW:
!brendan	JKHID]bIK;
!building	GJFdJH[IG1
!business	:53>9@fE]Q
!cafe	ILGMJJKJGd
!caisse	a>4?V85:f.
!cape	LNOJLIILHd
!car	UJKFHHELId
!car hire	JLLGIJGMKe
!card	R1i3GX"D'W
!care	;A?25hY4*_
!case	JGGFaDeJGD
!case no	MKJILJgMKB
!cash	FG>GKAEFFl
!casualty	iIJFGGBKG?
!cedar	gLKIH9HTE@
!centre	;@=>8h06_W
!certificado	BA9V@9Pb=M
!certificado de	EB<XB>XTCU
!certificat	6<17;MJ]Ei
!certificat de	>A<=@6PcK]
!certificate	;3CFMFaX.d
!certificate of	KHHP>/AZ?l
!charge	WDI^O@_KE:
!child	JL;JKS[^I;
!children	AJDFFj8;9_
!children clinic	MOMMLfGGI?
!city	U?C;;S[E9]
!city of	CD:@B?aJEa
!claim	vDC@B:2DQ/
!claims	eJKGG@WKG=
!clearance	HE7[GBl?C=
!clinic	;E?A:o241]
!clinica	=B>?>n5=CF
!club	9B;8<7/=3~
!co	^SHNS=;EIV
!coach	LMJKKDKGHe
!coast	SEJIDfDUC<
!college	GIHEGECfU5
!company	eOB[G>6C8V
!concern	GHDBL;WEZY
!confirmation	YADVd<<P4C
!consent	EHFDHhI^F1
!contract	H?D[dBAFZ1
!copy	@EAVCQj@AF
!copy of	JLFHLEiHID
!corp	?aK<BIDKFb
!council	8P;g<=7Mf4
!country	JJLHdKCLIH
!county	>];3VOo<4=
!county of	JIBFIHeFEW
!couriers	HIKI>FHHFm
!court	DEBMA=tA=B
!court of	FGGBEDlCBK
!credit	DIJAuEAH<<
!creek	WCHEW8=aQN
!cruz	JH[KGE[JG<
!date	P8L8GR.HUj
!date of	=EWHF?(Ra]
!day	EAD?9aWEd<
!de	'KaG]6RJLH
!de la	87V7?;/<^b
!de loyer	KLLBLLHKKe
!de nacimiento	C?YCDBdAF;
!declaration	Ck@BCD6D?I
!declarations	fLMKIKKNJD
!deed	GHE{A@-@B5
!del	R-W.WCa.O>
!dela	KKKKHGaL_<
!delivery	JLJKIDIKHl
!delroy	ND:I_I;LHb
!delta	KKKJAKEKGj
!dental	3B?<7l8A:U
!department	0#pV4:@5<a
!department of	>;I<?L[CKa
!deposit	?HHf_G;HB9
!der	BAp;A;4Y:+
!des	N_H9T/+@aQ
!description	IIESJJDKJe
!details	E?<bCCXAZE
!devis	GLJKJAIJHi
!di	*RCB+WOJ)e
!diploma	IL@KKGCgHH
!directorate	DFdFFF;Gc.
!directorate of	DFdFFF;Gc.
!discharge	KLDLKhEJI@
!distribution	GEIEAHPKFh
!district	6TPL7<>,nF
!division	DETEFHJJdH
!do	P=UE<Q7Y?a
!dob	CCqEEF;@CF
!dob 99	DDpEEF;ACG
!donor	DK4GDw:EB4
!dr	aDJ>NM7@3]
!driver	:@t?=4OA@Q
!driver license	HGrHH?AJI8
!driving	A?oBD94aB4
!driving licence	GGmIG>AEGB
!du	a3F,30YOc;
!due	;BI@LXZJ@a
!east	?BVB=@9:Xi
!education	KMGML@FfJD
!electric	GFIADGHMCs
!electricity	GDHGAHIKFj
!electricity distribution	IFJIBIJLGi
!employee	JEJMJJGMeG
!employer	;ECFHW>Gj?
!employment	ACECHD;Gt9
!entry	G]TEIDeHE7
!estimate	:HKHGcAKGX
!examination	HKCKKT@eEF
!examinations	HKDJIDCiFE
!explanation	eLLMKDJLLB
!explanation of	eLLMKDJLLB
!factura	GIJJHEGJGf
!facture	@FHJGEHJEm
!family	TE;=?:O[P]
!farm	E>FEe>;F<V
!fax	IIICEHEGDq
!fecha	?ETA6?;ECn
!federal	KJdJKJGUIA
!finance	AD>=lA;G<S
!finance ltd	IJLDkGIJA<
!for	:%eKA9JI]P
!form	WT?0.ab(PD
!francaise	:Vj>?=R:7B
!from	HJaGeF@GF@
!fund	Q@?<K639kT
!funeral	hIKBAAHGCM
!gallery	KKNLEIKNEd
!gas	BEHW=EEHBh
!general	YBVQA<a[?.
!general power	KMMEJIgJLF
!government	:YjK@6WIF2
!government of	A^iRF=O=A/
!govt	LGdMKFILII
!govt of	LGdMKFIHJI
!grace	DIVE9V^HCS
!great	LIKGCECDSe
!green	HHIaEFEa^.
!group	[DHBaWAER2
!gst	KLLMLJMMLm
!gstin	JBNGGHMMFq
!guarantor	=GICgYAG?F
!guest	JKIKHFILIf
!hall	IJF]FDY[D9
!halloran	ZGKDDCgI?=
!harbour	:AO9[QK[2Z
!health	~;>>:Y<434
!health insurance	pH8KI@EJFA
!heights	DZH_>GCaB5
!hill	HIGEFHaLg/
!hills	EEWFHD:aGK
!hollow	BAVEWN:B=_
!home	1<UAH_K4XQ
!hospice	GMLEF;]FAb
!hospital	5>RB<~+@L'
!house	DHIn=HFJFB
!household	WG@DHDdIV<
!iban	HIIIjIEED7
!id	REaE>;ODWS
!identity	AGvHG96?B9
!identity card	DIrJH<8BD>
!imaging	KNKIMdGKME
!immatriculation	EJ@HJHGHEj
!in	JARZS7][S"
!in the	JLJAJHeXE<
!inc	HCG?YA7GDn
!income	DIaATCf@<7
!india	DAja?>8AS:
!indian	JRdLKDCJJG
!information	[GHT^R5aA7
!ingrid	aF4DU=<S^:
!inland	DaB^FIDLE<
!inspection	HJKgJEDHHF
!institute	GJGBFVShC2
!insurance	~:0:9N;=H"
!insurance co	dKNLKKKNKD
!insurance company	fKLJHIKLIB
!invoice	CBFF>FDI@~
!invoice 9999	HHLLJ>IKCl
!is	fYFAD?NJEH
!is not	i[HEH@?HG;
!issued	FDaGHD5FEa
!it	A@<=]6TVVJ
!it may	GHDBL;WEZY
!italiana	FBkKJ<9FCA
!jalan	MMLNMLNNMj
!jean	DCHEFFCHAm
!johor	IKIMIIMMKj
!june	NMNbK]JIE5
!kaka	dLMLHFLNIF
!kartu	FG0GF?jCFN
!kenya	FgRYGCFEE9
!kingdom	IIeGHGCGHP
!kuala	LLKMLKMNLg
!kuala lumpur	LLKMLKMMLg
!la	G4T3U5*9aa
!land	BYKhGH<DER
!lane	AIFCHO?GDj
!lease	LLMjHM<JKA
!leave	GFHXFV:Dg2
!les	Aa@EZ?<]AG
!letter	AFGZZY<:^6
!liam	kAJEB<AB97
!licence	:2b7<6C:gE
!license	<<fQ;7QD:Z
!life	x>@?R=:AN+
!life assurance	oIEIDF@HA=
!life insurance	dJMKHKLNKE
!lim	TC>T?TWBV9
!limited	]PF8]?;AZJ
!little	@EACDTUZ7R
!little acorns	AEBCDOV[7S
!llp	DGKEBHhLDN
!loan	HAB>z?;DS&
!loan agreement	KMMEgMAKH?
!lot	LLKMKLMMMg
!loyer	KLLBLLHKKe
!ltd	PF<FcKF:]B
!lumpur	LLKMLKMNLg
!magnolia	DIIEhFAJGI
!maharashtra	Ia^JGH:LKI
!main	>=cE8?=FQX
!main street	DCeJFEGJX9
!management	DIMnDHFKG6
!marcus	E:q;AA6CF7
!marine	gJMGJJEHH;
!marine insurance	dKNJLKHKJ>
!marriage	GJ];GDd?B<
!marsh	WJGGH8@GDi
!mart	LMLMHGCMLh
!may	CDM>E9OC_Z
!may concern	GHDBL;WEZY
!medical	>A<=8w,>QH
!medical certificate	HMJJJm:?CA
!member	]D6?K63AeR
!membership	XA7@95K<6o
!memorial	GK_HGX@TC8
!meridian	c@?:h4P@N2
!meter	JJJH=HHKCj
!ministry	=DAX?R1:;m
!ministry of	=DAX?R1:;m
!mokoena	IKRK]J]LK7
!motor	Qa:<@FQEB]
!motor vehicle	CA>GGJYIId
!multispeciality	KLKLKdHLJC
!multispeciality hospital	KLKLKdHLJC
!municipal	?V^9<DY<SN
!municipality	KKSaLM<MLQ
!mutual	qDHDC?JHB:
!nacimiento	?<aAB?b?D8
!nacional	DBlGCC<FF9
!nacional de	DBlGCC<FF9
!name	B6W457RGca
!natural	KLMKEKLNKe
!nguyen	]MbLJ?GKI<
!nif	;><C;VPC;h
!nif 99999999t	EIIJG>IIFl
!no	KD>PD@ZCKn
!no 9999	<@Cg:A9?XT
!nom	[D^EEEOFM6
!nombre	:8d[==+>:Z
!non	UI]]CFHKH9
!none	CHiGFFCHH9
!noor	J_KFaCJZC7
!norte	CBBBaC:B?d
!not	mTZ?T48A>D
!not bill	lZHDG?>HF9
!nota	=@H^?X9[@E
!notice	YWBeF&i1G2
!notice of	]Y6a07j<M"
!notice to	CE^PT@OC8S
!number	Q4j=EL,?6Z
!nursing	HMJLLgFKJB
!nursing home	HMJLLgFKJB
!of	?9a?:"kSIc
!of account	LLMKcXJKI8
!of attendance	JLKIIGAkH>
!of attorney	KMLDEKiJJB
!of benefits	eLLMKDJLLB
!of birth	>CVDE<IOW[
!of employment	EFHHJI=JlB
!of india	JDkJIB@DGF
!of pensions	BECE@B9GcZ
!of port	HCKGNHfB@J
!of property	QeKCIMALJD
!of registration	?:;=HFO?Do
!of report	JMLJKIfLL<
!of residency	HHeFGGWDD>
!of st	EHCAGGjGH>
!of the	AQeR=8NZ:>
!office	*WeJ/>QGFR
!office of	BW_8CAWUB<
!oficina	FGBaCGaDF;
!on	C@ai<YB;5>
!order	;A?;6<_B[f
!owner	@F?BDH:IGo
!owners	GGElDGBHI3
!pago	AC@]_A7:a@
!paid	WBFB[;;<Ab
!parish	H[G@HHeGF9
!particulars	ZLHLOcEKG<
!partners	WHHC=BVGa:
!passeport	DFqFED=EB9
!passport	?B|AC7B9?0
!patient	W@?A8~6?8"
!pay	DXG;^UcDU"
!payment	Z=A;W=1C[X
!payslip	A@DH>FEIp8
!pension	8AEA9A2Caf
!pensions	BECE@B9GcZ
!per	AC7AFN^Ce8
!period	NLOI=MKMHd
!permis	B>gBD@9Aa5
!permis de	ECaFFE@Eb9
!permit	A@YYCA2@?d
!pet	SDBGH6<DBo
!peter	GTGC5IT<>l
!photo	ILnJJB=DH8
!plan	[A@TNp3?6&
!plc	fKFKHGBJEM
!police	9EK?F:x@C4
!police station	JMLJKIfLL<
!policy	yEEB<R@G@6
!policy schedule	fKKIIJGJIB
!port	A;9CTBh>9Z
!power	GJJ>BEnGHM
!power of	ILK?CGoGI>
!practice	HLKDIfCDBR
!prefecture	AFaDHF?B;^
!premium	mEHGDGBKF;
!print	JIFHEEAEBl
!private	dTB>M?7?^L
!promemoria	HJEIKhGIH@
!property	EqEO?FTE>/
!property tax	GnL:EIEKD8
!provident	=JDH?G<HmB
!provident fund	CKGKBJ@JhF
!public	KGSEFFaaF3
!qty	HILKGdKNII
!quittance	GJJ@IHFIIo
!quittance de	LMMCMMKMLe
!quotation	FEL@C:EIFm
!raymond	]IDJVFaHA<
!real	IHiLI@IGID
!receipt	IT9U^K1K-R
!receipt for	KMIHJKHKKd
!recibo	7@=B]C;B]T
!recibo de	:C@E_EBGBa
!record	C@DXEa:=g/
!reference	@JKBINYaZ7
!reg	IJJKKIHMKn
!register	BG4GZ:Z=BZ
!registration	-)6U5;DEO~
!registro	@9V8@7W]>S
!releve	BEEJgHDFP:
!renewal	i^FLAF6HA@
!renewal notice	ZbH?FJ;LFH
!rent	B@Hc4HRE;R
!rent receipt	GFKk>KGJFA
!rental	GFGYAH?KFf
!rental agreement	IJKHDIBLIj
!report	-<7m<aSQ*=
!report on	HKKfJX>EF1
!repubblica	FBkKJ<9FCA
!repubblica italiana	FBkKJ<9FCA
!republic	8T{V:8;6N1
!republic of	=@yY@=@9=;
!republica	FFfGEV=CF7
!republique	6Rt5:7IR16
!republique francaise	:Vj>?=R:7B
!residence	>?sFE>NFC9
!residency	HHeFGGWDD>
!resident	@BY<F>UBB^
!resident permit	IH;BJLBIIj
!retirement	:EIAR@=Fp6
!revenue	?WiXA:1<<B
!revenue department	D6k[G@5AA=
!road	6^<:ZGR96Z
!room	ZKFa@RFBP;
!rr	@FKF@H?HSk
!rue	WR=BDCAB:e
!rut	CFABCB;aE_
!rut 99	CFABCB;aE_
!safe	HEFC_;D^V5
!safety	FHIYFB<jC@
!sahyadri	HJaGXT:JWH
!salary	LJILDJGKi9
!sale	DIEU?C8DDp
!sales	KKMLIKEOLk
!sample	CEjIEEIJG8
!san	?_5:1ZMa75
!savings	>HIAfHCG>M
!schedule	dGHXNEAHAA
!school	<D8<9J)~W-
!se	IGCHGG>DCj
!secondary	KKDMIECiHD
!selangor	MMMNMLNNMh
!service	G5[P?RJUFN
!services	=@N;5UJCX^
!settlement	]GH[AGCJX9
!sex	GFUHJC,IGk
!share	XLHBa=@I[8
!shares	EIK>oH?CD6
!shield	fMMJJJGMJE
!shop	LLMJGJKLJd
!silver	HRLEH?FCAl
!singapore	KMcCbJ<KI;
!singh	G=fGI?@OAM
!slip	CGCDCJ;Zo,
!social	?5]:94.5El
!society	DBFLh?3@4Y
!solicitors	@IKa>AjF?3
!son	DJGIFJHKJh
!specimen	JKfJHRCII:
!sri	II?JH;_HHa
!st	CMG,^;gP1H
!st brendan	JKHID[bIK;
!staff	HJcIFNEC[5
!state	68^::6]S6^
!state of	?CJ@D@k>=a
!statement	H)7Jic%VJB
!statement of	W>A@^K0^5L
!station	ILLJKHfLL>
!stores	MNNNKIMNJe
!street	I0f5aG/@]>
!subscription	LMMBIKJKKh
!summary	VEFE_eBE=2
!sunrise	BDCCL0<c[O
!superior	KKKKLJdKJG
!superior court	KKKKLJdKJG
!supply	JLIIGGIMGf
!surname	ILdKMJCKJK
!t9	HJI>k?AEa/
!tan	JLbCJJ<LIZ
!tax	>qFF>K6F=e
!tax invoice	JELJHSMLIl
!tea	IKJHAC>>Ph
!tenancy	KHJfGKHLJC
!tenant	HGGgGEAYA9
!term	MEIV=b77@[
!testament	JKKDHHkEB<
!the	7<iDS?KJ.W
!this	mKcN9G:A6%
!this is	hZGDG@HLF:
!ticket	BB;@aO:V8_
!title	?BFl>J9GFS
!to	a5@XKN=F:Z
!to the	WIKGiFCII7
!traffic	=HHHKIhKHL
!training	?>@8=04p_%
!transfer	EH=?eB?WBN
!transport	FBODJ[;HFa
!travel	NFOGE:<]Ea
!treatment	>FHFFlCDGI
!trust	8=B6a<b8VH
!type	GJjKJICJE;
!ufficio	G_8GH=_GAC
!united	EClEDAVA@8
!university	GGCACB8sB>
!usa	IJjJGDEIJR
!utama	LMLMMLMNMd
!vaccination	>C<DD_:;Bf
!vaccination certificate	CGAIIg?FGL
!vaccine	LJIMNfHKMC
!vale	KLNFKLENLi
!valid	mCOE@:??80
!valley	[GD@B9AP@l
!vat	B?AD7V0FAs
!vat 99	HIKJAJ?MIi
!vehicle	S6179>J@=v
!vehicles	EGHHJMDKMh
!veterinary	>FDECE@AWh
!veterinary surgery	EKILL<IIKf
!village	JLI]KF;KIW
!vin	R?<DEH=GGo
!visa	DGkEUE>FAA
!visitor	DCaBD::<?a
!wanjiru	F]WGAF<RCV
!warranty	5B=Y:8.@>v
!warranty card	FHDGHDFJLg
!water	D:H4AAAHWr
!waybill	JKLJHHKJKg
!wei	IHbBIH9KXU
!welfare	DFTXB65@Bc
!ya	HC_FFH>Ga6
!you	LGHU?a[@9D
!your	aCI;MM:A_Q
99	IKQEFKXJJe
99 99	PBP9A[XCOa
99 999	Xi,<gB6:aQ
99 9999	ULaH<W]KF=
99 999999	QNHBUY77c=
99 9999999	m]<TS4+8K?
99 99999999	IIGGCGGJ[k
99 99p	JLILFIJLJh
99 9l9	AEGHA8BK]d
99 9o	L)''CSL/ae
99 9o99	;4;Y;W,e^,
99 9oo	aZFA]A7FB>
99 abs	AD]EG=^X=4
99 account	JHHCV[aIC8
99 al	J_GGFBHYY:
99 am	H<4TI^a6]B
99 ama	KLMJJFHeIE
99 amount	][IGa<BKJ9
99 an	DICAD;^@aK
99 aout	DGB^GDd>B7
99 apr	UMgHPDI:82
99 april	3P7PMMREM^
99 as	MMOQfLFLD=
99 at	<GIA]?TC>_
99 aug	<BR;YTR<<Y
99 august	1_2"aGY^GD
99 augustus	@EAWA>X;e.
99 aw	CEFGH8?GAo
99 bis	0;SV<]#i0@
99 cash	BCE@a?;CYX
99 castle	ADE;<;ZF=k
99 check	IJIGabDLF:
99 cm	6=aR;b;22V
99 crown	DJLJGiGKG8
99 dagen	KA??DY?=?e
99 date	DIAc8@jSJ1
99 dauerauftrag	IHKIiHIKG8
99 day	9BC87Nz?N,
99 days	AE=YXOT::a
99 de	(,#>&%m^CW
99 dec	UB5?O]OPLM
99 december	a/8IF1S7cQ
99 decembre	FIHBJF<bCV
99 dezember	BGJFTB9>l6
99 dias	[F]E@B0FBb
99 do	=AFD@a;D>a
99 dr	ZKJDB]^H=5
99 due	FDHTLAMHBe
99 each	IKMEBAfIGU
99 employee	IeJKIIGKAG
99 er	gKIMFCILFB
99 eur	^R?0+97@ZU
99 excess	gNMIFFGLH?
99 eyes	EHlKGBIJK9
99 feb	H>[VfL,<I8
99 februar	cBFCE@6aB=
99 february	.:;aKVHf5L
99 fevrier	HKHELJdHII
99 for	LaGS;U9=DW
99 from	I_K;GFEJ=e
99 ft	EHLGFKGJJk
99 full	LLNMK8IMIk
99 gas	HFH/CC=CkL
99 gb	DFIE;HcHDT
99 harbour	GIVbaBDDE0
99 hgt	GGkIGAGII;
99 home	KMLKRVKL_:
99 horas	GI?@F@c_=3
99 hours	YAAC@F.<Yk
99 hr	[GGD;>GIR[
99 if	WHCJ:6UNdH
99 in	:=DKOd(,1f
99 incl	aY:8646>:a
99 insurance	CCKGNdFIQI
99 interest	GGJHoECHG8
99 is	KHA3aGRL1_
99 iva	DBCGB@=GEm
99 jalan	IKIIWJHKKd
99 jan	5:]:aW94PG
99 januar	@EHRHDL;>_
99 januari	DcH;HZ<BX:
99 january	a9=E[N=<]I
99 janvier	BIDgG@L9<Q
99 jours	>B[EDF=FBg
99 juin	ACPD^CXZ=1
99 jul	OKYM:UC3VL
99 juli	7@@;@<bKUM
99 july	@IMaDCRW4T
99 jun	]PF9:<>GUb
99 june	E>OJ82ZT_S
99 juni	7@C8A=*aQa
99 kartenzahlung	IHKIiHIKG8
99 kg	6;R63m(32a
99 km	JNNLMNENMg
99 m9	9?@n>:0<9M
99 maart	bEBAF=>aY2
99 mai	MY7N;6hU(2
99 mar	[Ua9WJ5G6G
99 march	Bb79QHOIaJ
99 mars	FJIAHa;UCM
99 marz	b=AZ?7T91L
99 may	C8HQ^DaKED
99 mei	BB@:D<a_@I
99 mg	9A9??~399,
99 min	L:=W5A4K4j
99 minutes	CDA:AKLP<m
99 month	OCH;5J9MXg
99 months	=R>TU@j<1A
99 mwst	@DH@F3@E=u
99 net	LJJNGKKNfA
99 nov	;8C9[@%Q?m
99 november	a;:CO3Se.M
99 novembre	FD@=D@6h@X
99 o9	UJIJ;WC%I[
99 o99	b:D;8?]D8K
99 oct	89C0WaX7NP
99 october	0;VCJ9TUBd
99 of	SNUOO7S=b=
99 oktober	8?CX^aR54?
99 on	SVASaJ(8.[
99 oo	5:-WNHPUKT
99 ooo	>A<@828Fai
99 orchard	JJJEGVdJHC
99 out	EFC>D;=j=Z
99 paid	T?A,68ESYj
99 payment	HDLHlYHLR*
99 payments	JAM=TNJMGg
99 people	JLMGEEaIf5
99 per	^/4TS-Y.LS
99 please	YKMXJbGCF9
99 plus	JLLHJDeJ;S
99 pm	6=LNDG@;hR
99 priory	IMMBIgEKID
99 received	C9h=COIJE@
99 rent	MLMEDMFLIf
99 restrictions	JJfLJHKML?
99 review	EGGBZ[]E@7
99 rue	MVIL53QDQa
99 salary	IJLKRKILd@
99 sept	HKGH]XZJH8
99 september	Lc9Q*.1Z]N
99 sex	DEoGFN?DE4
99 signature	fFLB]?KGF8
99 sr	MLMNMLMNMe
99 station	BFI>@QHA;s
99 tagen	4ZD=@^V>8I
99 tax	AhDCUE>FTE
99 the	RGFRcFVAS;
99 ticket	NNMNLMMMMd
99 to	HE:(Yc@aML
99 total	YDIJIBEReD
99 uhr	N%,m(HhL",
99 usd	TFJGHF<ICm
99 uur	9>9W>5d5X,
99 vat	HIKIGJHLFe
99 will	EKL[Q<BGXV
99 xx	?@=?C/)i;b
99 xxx	W?A:YWR?W9
99 year	KCG@SZ;@XV
99 years	N;6bEFW8WH
999	GaBPN@G8Sn
999 99	Pg86hE>.Qh
999 999	iFC@SJ=B[J
999 9999	AK7FM]aRAT
999 99999	Gi;W]A)_P#
999 9999999	?C?GJSEFKm
999 99999999	LKKHLOeIK>
999 9o	7a8RUV-;*P
999 bill	KJNKDJNOLg
999 by	VGIZ=H?E9e
999 cash	KMLEDHIIHk
999 cm	?Dm;@:5@<P
999 days	bCG>:KZBMJ
999 due	GYJ^IXDIF6
999 eur	m9F=T@a@7,
999 euro	<S?PU2E44b
999 euros	_C>hW:><=7
999 for	cMJX<=UZ/;
999 ib	FEiHFDHIF9
999 in	[HJVWWDI;E
999 including	LMM@HKgK@N
999 is	AIK9SW[AUT
999 jalan	MMLNMMNNMd
999 kg	?@>?>^7@=j
999 km	HIMHIIHLIi
999 kwh	:<BS4@@B=|
999 m9	;C=o?A9<@;
999 main	<=UBI<DEZa
999 mg	FJGIHoCHF=
999 miles	IKIJJLGKKd
999 ml	A[EECZBB<U
999 month	AGEja8NQ04
999 no	LHGP=D;EDm
999 o9	CWB>>K@GAh
999 o99	FHKKIJIKJh
999 o999	YDEq>>=F=8
999 of	EUHWDHhE?;
999 oo	326@UE"2*|
999 paid	KC?88:TV8f
999 per	W?@p4:>Je"
999 plan	TBMLeILNA?
999 plus	EGIh?BNDAH
999 the	KRKZ[XCBM5
999 to	7@=gl0X3/9
999 total	LGFGFECHgJ
999 will	[JKEC@@Yh+
999 within	LMMDFJGTCg
999 xxx	1O?7+*/^Jl
999 year	JJMECGDJi?
9999 99	NKG<U<WIOZ
9999 999	M^LLl-5>=U
9999 9999	@CF?R70gEs
9999 99999	[VQ:LSPCR5
9999 999999	I8P3TRg&)<
9999 9999999	Q;cW=JT::?
9999 9c	IGjGHAEEE<
9999 ab	09b:^4+23Z
9999 ah	DEH@FF@hDI
9999 ak	:a@a>V5:P7
9999 al	aD=UB]W3=2
9999 and	;L@[XH_6OD
9999 as	EJCE<CdAaN
9999 at	D>]S5as.H"
9999 au	c<a9@@58aA
9999 auf	@<HBFDUX=Y
9999 between	IIJd>IUFAI
9999 bis	5@FA_Q18q.
9999 check	FEKD@<aJH]
9999 colour	DCHCCLBHHl
9999 date	NV9H:NaSCS
9999 del	<>6<@l6=AN
9999 due	C9GdVGGGBO
9999 fax	GHJHCKASUi
9999 for	6^Cb9;M92[
9999 if	[MJAVB]C5O
9999 il	EIE]Ga6=AT
9999 in	<=B>MIWFaL
9999 is	mKI@_F6B9-
9999 jalan	MMLMMMMNNd
9999 mobile	PL9KHfJLKC
9999 no	7];ZZ<L<9R
9999 nr	@JH?A=:IWe
9999 o9	BBZ=c;W?B3
9999 office	EHLDD]FXa;
9999 on	9PIC:DSX_V
9999 ore	=E?BBP;?@i
9999 par	AF@IFGDGhF
9999 please	LJKWEVR^A4
9999 pm	KMLCBClIF6
9999 rs	FFHBHDDLCm
9999 sex	EH8HIqL<F?
9999 she	GLKB=>_W_3
9999 stk	JLLLEJJLHh
9999 tax	CpHC;C>C?:
9999 the	=Y@OJ;tK1D
9999 through	KaH@XI;JA]
9999 time	GHCCH?qHD>
9999 to	X^<[VJL=<D
9999 total	GGIJ[XCFa8
9999 uber	HfIJHHGIFA
9999 under	EJKE:]CGSZ
9999 unit	JJL>CGELIk
9999 until	QGG7<5Tbd6
9999 valid	?CC@E<Y3jS
9999 von	3<A@?9aA:j
9999 was	LLMXZJBHa;
9999 we	NQMHaJCK<U
9999 with	HKKGGYAeDF
9999 xx	?@9@D^_>>G
9999 you	aKIMA>5AP]
99999 99	WYe=J0.9G_
99999 999	@D7RQiH0?X
99999 9999	D_]7KI>BKY
99999 99999	2Il8VA581a
99999 999999	AFDj@:@^>D
99999 99xxx	FICGaTD_=6
99999 bad	[IK_FZ6ED;
99999 date	CF=aO[bWD0
99999 frankfurt	EGJbC:BED^
99999 hamburg	Q@FAP=8>kH
99999 hohenwald	?^kFE98<51
99999 invoice	IILLKhKMKC
99999 johor	JLJNJJMNLh
99999 kuala	KLKMLKMMLk
99999 logrono	WHHB]EaED4
99999 marburg	;DCDFa4>>a
99999 ort	HKMLhLJMI=
99999 petaling	MMLNLLMMMh
99999 quimperle	EGHIGHENdF
99999 vienne	eGG?J]B?F7
999999 99	a5=539j1+L
999999 999	F>XSg;:FZ7
999999 date	JHaUYF6IEW
9999999	h?X<JR&:[H
9999999 99	FaUTSTK<N)
99999999	B5V8C=KC;m
99999999 99	WFAIDY>Fd?
999999999	E@~K@-*A4A
9999999999	/SSNI?1;7s
99999999999	MI]7XG,CEX
999999999999	KHXKLHCLNl
9999999999999	LNq;IA*=3K
999999999999999	EfIE[UFHB8
9999999999999999	:;hML4XH:6
99999999999999999999	bCaKK=6FEE
99999999t	T@aA96<@?]
9999xxxx	DGJGGBEFDn
999b	JIKJDWGKDd
999gm	LMKLLLLNMd
999o	GGBCEfEHEL
999th	HGKGCAHICk
999th street	JILHIDJJFd
99a	@B9aP9=;Se
99am	]JGVDaXFE4
99b	@MBjAQNBJB
99c	EPAC<BVFFj
99g	KLKLIKJLKg
99l	BGG=@V?FDg
99l9	>EHEB<@HAn
99lb	IJHKIEHKIi
99lb 99	JKHLIHILIg
99o	-[,SRP")P]
99o 99	@^<AAb4BBH
99o oo	>??TWE4<aN
99o9	EGC;CS^EA[
99oo	8=@6A@^:;e
99p	>ECAd?Z:4U
99pm	LIHHAZFFDh
99rd	MKLEJHYeA;
99s	LLJLLJLMLe
99st	<DcQ=D;8@j
99th	>8YXK9VIUM
99th day	GIaMBDk?>7
99th of	MMMYZLB[H;
99th st	IFKaDE;JVW
99x99	DZH:=?;H>m
99xx	7@==8kQWV(
99xx 999	FFFFBY]_=4
99xxx	4@;5YI1^OZ
99xxx999	FGHC<BDCHp
99xxxxxx99	OGFCJCCKBf
9a	+JxO9<)f%3
9a 99	DKjABT9>AA
9a est	EG?IIHGFFl
9am	ADh?;>=>?V
9b	7Fva9K%PM#
9b 99	EBqDC<=AA9
9b exp	GGkIGAGII;
9c	3=k_4J%IO?
9ct	CG??f:;FXM
9d	IFic@L4BCA
9e	124P2/:j'r
9e etage	EDH]DF<DDa
9er	7<Qh;:Q)WM
9er au	JKKHKLGKJd
9ffice	]UGB?C_EQ:
9g	THFE[U=_D8
9h	IJJGJVHKGf
9kg	JLMNKLNNLg
9l	A.-"(S?JYq
9l 99	DGFGEP:B?o
9l o9	?A>@CX.a6Q
9l9	-FQ/0UW4T]
9l99	WDEA=I<GgD
9nd	6a3F8VQWBN
9nd dose	IGAFKiDGF?
9nd floor	GYJVIN[JE:
9o	AR9FATH7N_
9o 99	=:AW=UW=:[
9o 9o	@BE@D;:B@r
9o o9	@gaX;A/?<*
9o oo	EGG?@;?D?n
9o ooo	?^GB;?aIa2
9o9	bT-#Q"IO"[
9o9 99	Ya<9a31>;F
9o99	?]7H3DEJP_
9o99 99	;[?;@X4e4=
9o999	8:4=6_Z>^I
9o9l	8>B<VF3<][
9oo	L=G"MHH)"r
9oo oo	]BA@<=WEAU
9oo9	-.Mc-7acJ/
9p	PKLIF[DK;[
9pm	ODH;;=bEB^
9qt	=9TUQLXWQ:
9r	AE?FEQ=H>l
9rd	0e7T;"VaNG
9rder	FHDEF>AEGk
9s	EGXAYG<[DT
9st	FV8m8ZJID>
9st day	JLMb[L9JJE
9st dose	IGAFKiDGF?
9th	BJ4XX'RiLG
9th ave	ILLLHJKMKh
9th day	JIHdQHJXD8
9tt	GILJD_DcF;
9x	:1;>:P/?B~
9x 99	LMLMKFMLLj
9xx	O5=8RI.?b^
9xxx	aVR6FB',2^
9xxx 9999	BC_E@W>:Da
9xxxx	5;=:3cT86[
=	E*h+,"^ONe
=99	JN@;LO=CHw
=99 99	JP?AIH8Cac
=99 99 99	D?q<G76@_9
=99 99 99 99 99	><8Ad]-68W
=99 99 999 99	LNOJXLaMK<
=99 99 9999	I"r<QcEF19
=99 99 9999 99 99	@EMJC<DHCn
=99 999 99	A=HEK<DHfV
=99 april 9999	BGHR=:LGSa
=99 august 9999	?aH99:KaZ:
=99 february 9999	HKK:H_Ba@H
=99 january 9999	VEGKV7PLXF
=99 july 9999	DJH<H]BD<c
=99 march 9999	YcJ7U;X=G?
=99 may 9999	JCQ]S@[RI8
=99 november 9999	YLJ^YACY@5
=99 september 9999	EIK=BC<?Qn
=99 ticket no 999999	NNMNLMMMMd
=999	9BK7>95>T~
=999 99	<]9:#184^s
=999 99 9999	TAgDD@AF<:
=999 999	>;S?8;Q@>h
=999 999 9999	PKGDK9BIBx
=9999	HJ9D>=^A?b
=9999 99 99	1>VB41m:6*
=9999 9999	9;R8@7a34j
=9999 9999 99	DEII^IDbB7
=9999 9999 9999	=;n?@A8=UF
=99999 hamburg	RAGCR@:?i@
=99999 hohenwald	ASmGH:<?77
=99999 logrono	CKIC^H]GF:
=999999	aBVCJ9<@@L
=99999999	13*1200@1o
=9999999999	Gim9:5+=3.
=9999999999999	88n>R94?93
=9b 99 99 9999	IGjGHAEEE<
=account number	IMKGKJIKJg
=account statement	HLNLeMMNIA
=account summary	IINKdKMMKH
=address	SJaO@C-@Qa
=age	EG;EHXa]?>
=agent	aFG_BGCID;
=all the best	MNNFHJKJHh
=amount 99 99	KMLMdKMNL?
=amount 999 99	FBIDnDBHT2
=amount due 999 99	B7I[OC<HAi
=an die	aAFCG=/aU/
=annual premium 999 99	eKLJDLMNJJ
=april 99 9999	]GJGFDB]V<
=atentamente	[GE@[D]?B3
=august 9999	[LLGGGKY;W
=authorised signatory	RLLFdLIMGE
=balance	ILMLhMLNK?
=balance 99	GFL3<;_KCm
=best wishes	MNNeGFIEIG
=bien cordialement	^HIXH<<ZE9
=bill to	HGLDGUIKFf
=birth certificate	EHIIL<k=JA
=booking confirmation	JKLHIBCH2o
=box 9999	FJLaZK^IF2
=branch manager	ILNF_LFG_7
=cash	JLIMJJMNLh
=cash rm 99 99	KMMNLMNNMf
=certificate of attendance	KNLJLIBgIB
=certificate of registration	A;<AII8CFr
=change 99	JJJLJHLLKs
=change 99 99	KKKLIIKLLk
=claims department	fMMKGKIJC@
=controller of examinations	JJDKHIHdHD
=date	Z04?:&FJWe
=date 99 99 9999	QRJANQ.bU>
=date 99 september 9999	GCL=C7ACca
=date description	JLNLeLMNLD
=date description amount	LKNMfLMNL?
=date of birth	CClDD[8F>3
=datum 99 99 9999	>AFAG>2C:v
=dear madam	cJKEEG[FB8
=dear sir	eaGQ9>7:3R
=dear sir or madam	DIK=EB@UDi
=designation qte ht total ht	JJLKHJKIHf
=distinti saluti	bHGX@9YDG8
=dob 99 99 9999	EEpGHJ?CE:
=due date 99 99 9999	GAIF@FKLJk
=due date 99 may 9999	MKOMDOOONd
=eheleute	9_Ab?3.67W
=employee	KDLLIMJLdF
=employee details	LfGMKKELAG
=employer contributions 999 99	EHMLiKKK9B
=en	HJG^HGZ<U8
=enrolment no 9999 99999 99999	IGfGIIGGHC
=expiry date 99 99 9999	?A^GHA:GDe
=facharzt fur allgemeinmedizin	HMKMMeFJII
=father	KK<HMDiHLH
=father name	GGiIIB8OEE
=february 9999	FJJ@QV<a9Z
=fecha 99 99 9999	;C?>VV8=@f
=fee 99	HHIIqIGKI1
=form 99a	JEAGLKCKJf
=frau	6[Q"'W[6ML
=freundliche grusse	abCAE@2@=>
=freundliche gruße	U;C@B;V;aQ
=from	FGE=DABOTe
=from to	aIIIGDFKJd
=geboren am 99 99 9999	EHDAIPX_>5
=given names	dLENMGILME
=government of india	HEhFHGEEGA
=gst 99 999 99	XdOLNNMNM;
=gst no 999999999999	MMLMMLNNMd
=herrn	F*URC:XQSM
=hr manager	LMMJFJEIdD
=im auftrag	5:kAD3Y72I
=in fede	GJHCBa<<E_
=invoice	DEID??GJB{
=invoice 999	JKLDIAILGk
=issue date 99 99 9999	DCbEFC8JD_
=iva 99 99 99	EFFHD@DIFl
=january 9999	ILLHdGDaB@
=july 99 9999	LGH8GB:Cj@
=july 9999	OGJ;MP<RXY
=june 99 9999	ILLKJG?Hk@
=june 9999	ZIJ@AF?Ci:
=kg	KMHMMfFFLB
=kind regards	6VEYY?0JUO
=madame	AEE9EBg[@5
=mail handling site	JMNKLKLLGg
=manager	FHLCfDEG>K
=march 99 9999	XEHEL@;Zb:
=may 9999	?CD1Z^/^LK
=medical certificate	LNNLLgABFE
=membership agreement	IMKHFCjIF7
=met vriendelijke groet	?@ClC>5R;D
=mit freundlichen grußen	YKUECHI^S0
=mit freundlichen kollegialen grußen	JMMLMdFIIE
=monsieur	@FHYE@SQa4
=mother name	JKdKKD<UHG
=name	aFf=9G-SF>
=net 999 99	ACII:F@Lq4
=net pay 999 99	>7GH;ECIt7
=netto 999 99	CIJEI8DGCn
=no	A:Y?C=8?dH
=no 9999	8Ba=;@;7Lf
=none	dI_XDB8FE/
=notes	BHAHDEYJGg
=office of the registrar	HJDGIG>lGA
=opening balance 999 99	KJMLfLFKJA
=original	LHHMGJHMIg
=owner	AGAFEI?IHj
=page of	MKS]aS7MDC
=parking services	JH=CKJ=JHl
=partner	IaMEHKYGU;
=passport	BFrFD>:DF9
=patient	XIGEGg?FD:
=pay date 99 99 9999	JALMDKKNdF
=postbus 999	?@F?DAABCr
=practice manager	FKL?HZCDg9
=principal	CGDBB1I{:)
=receipt	EHG@3DBEBy
=rechnungsbetrag 999 99 eur	_BHFCe:GA<
=rechtsanwaltin	@AJBJDkC=K
=recipient name	KeKLFJHMKB
=regards	XGJYAPV=Z;
=republic of the philippines	IHJFFDo>D@
=republique francaise	@[bDCEWA=4
=rounding adj 99	JLLMJKMNLi
=rx	HLJHIeDHE@
=sales tax 99 99	KKMLIKKNLe
=sample	ADoGBBDHF3
=september 9999	Q?FOA;G_]D
=signature	6.k3PLG5.W
=signature date	HGFYJcNEE:
=signed	bIJB^D=ZC8
=sincerely	RDCQ:EEkU6
=solicitors	AHLAZEjD=7
=sorry we missed you	JNNIIDHKHf
=specimen	IKgJHGEIIG
=spett le	>B@5_aT7>F
=ss	FGhDDDABE<
=subtotal 99 99	HJHKIGJLIn
=summary	KFKaP:?EQV
=surname	DCeDG83>Bb
=ta	LLJIKDJGKi
=tax 99	IIIIFFGKHs
=tax 99 99	MMONJMKOMe
=tax invoice	KJKLJJMMKu
=tax rate 99	FLOMJJJOMd
=te betalen 999 99	CDHFE>CAEo
=tel 99 9999 9999	KKILJJLKKq
=thank you for shopping local	MMNNJHMNJe
=thank you for your business	JLOKGGLNLj
=this is not bill	iLLLH>KLK>
=this is to certify that	WBA>AP/iU'
=to	MLo;R)4@aC
=to whom it may concern	ADA9QGYX[D
=tomador del seguro	gHIKHGHKH:
=totaal 999 99	B?GDDDCHBn
=total	HIDIFUIKIk
=total 99 99	REBFA3AERs
=total 99 999 99	H<HFODDjV8
=total 999 99	@1=2KRB:){
=total 9999 99	IHLKGHKJDj
=total due 999 99	;AJP;BYJAn
=total ht 999 99	JJLKHJKIHf
=total rm 99 99	LMKMLLNNLe
=total rs 999 99	MKMHIKMNKe
=total to pay 999 99	G=L<<JGJAr
=total ttc 999 99	AEJHE@CEEs
=translation	HL;HKDjDIC
=tva 99 999 99	JIMLHJKJIh
=unique identification authority of india	IGeFIFGHID
=united states	HJLKFJLMJo
=vat 99 99	EDIG:G=LDs
=vat 999 99	JKMGHKGMGe
=visa 9999	HLJKBFJMIi
=visit	JNKJJeHMJ@
=welcome	JMNKLFEGi9
=witnesses	JIJfFIKJDA
=year 9999	MAKD<FdD@U
=yours	@EF^;c264Y
=yours faithfully	]<[S>-aQA9
=yours sincerely	J9IQOZZGU9
^99	HMKBIMRGMg
^99 99	B<I;EcU@Xa
^99 999	Xa-<]BFBMU
^99 99999	:PNCQKJARU
^99 999999	VO12Rc?3a:
^99 9999999	o]4LW4,8N:
^99 99999999	IIHHDGGJaf
^99 9o	R/--IIR2Rg
^99 account	GIHDQaaID9
^99 al	J_GGFBHYY:
^99 am	L<3ZNaH5_A
^99 and	DJKQWP7?UU
^99 april	<?BNR2NHSa
^99 aug	=CO<NVS;<a
^99 august	7d:*PK-WQX
^99 augustus	BGBZC?a>^0
^99 bis	AHZ:F;7aCS
^99 castle	ADE;<;ZF=k
^99 cm	=A_;>f3=:O
^99 crown	DJLJGiGKG8
^99 date	<@Ce7GgNK4
^99 day	HLJCE=jEDD
^99 days	:9@IO=MFBo
^99 de	-3-E,)g^IO
^99 dec	WC8@JRRSNO
^99 december	9>ATJ=6C^[
^99 dr	aNMGFQ_IE:
^99 due	GFI8PBPJCk
^99 eur	S3:44',3^k
^99 feb	P@V[[R1=O7
^99 february	2>=cA[PU<M
^99 ft	GIMHILHKKg
^99 full	LLNMK8IMIk
^99 harbour	GIVbaBDDE0
^99 has	FILW<H?UFa
^99 horas	GI?@F@c_=3
^99 in	@CAOW^42:[
^99 incl	AF@CB8?BDq
^99 is	AJG=Z<>AAj
^99 jalan	KKJLLJMMLg
^99 jan	:=a?]^4<3G
^99 january	];?HaRB/YD
^99 janvier	CJHhIA7;=S
^99 jul	=>>R?YH7[W
^99 july	8PZR6KD]>Q
^99 jun	WR?9;=@HWe
^99 june	LDWUE;OWWB
^99 juni	8AD<C@/WSe
^99 kg	AC?=Br;=>D
^99 m9	=EDfD?8BAO
^99 mai	N[:P=8^V,6
^99 mar	aUV<OC9J;F
^99 march	G]7@KLKDaK
^99 mars	FJIAHa;UCM
^99 may	N<<UQOaTKA
^99 mg	BFCFDnCHA:
^99 min	<>@[8I:57f
^99 minutes	GGE<DVS=?^
^99 mm	JMLKIGGLKf
^99 months	8?DJEAu?89
^99 nov	8::<PG'TCn
^99 november	UA<KT9Sj8@
^99 novembre	HHHDFD;^E_
^99 o9	H-TUGP<1YV
^99 o99	c>E@=C_E;=
^99 oct	D?>:][UC>S
^99 october	BE[NWB1[8X
^99 of	<NXTV>R>RJ
^99 on	UHHKWX9A>X
^99 oo	BE@cZ<7^AA
^99 out	FGEAE=@d@]
^99 paid	JLKHHK9GbV
^99 per	PIG9AD6EOm
^99 please	LNNYLdJCH8
^99 pm	47RGME9=m>
^99 priory	IMMBIgEKID
^99 rue	NW3M53SES^
^99 sept	HKGH]XZJH8
^99 september	UG=K1#2Xa[
^99 station	CGI@@Q;A<u
^99 to	?MG6I[S[Z>
^99 uhr	aEF_D?[;@5
^99 will	GLLHV;DGY[
^99 years	DFFa6USALW
^999	;b@JT9H;Vi
^999 99	<_<,rDG-C^
^999 999	RL>6TK@EeF
^999 9999	?N4LZTVZ:M
^999 99999	Ij;Ta0)bT"
^999 9999999	>C>FKTDFBm
^999 99999999	LJKHLOeIK>
^999 bill	LJOKDKOOMf
^999 cm	BHi?C@;E@G
^999 euro	@UCSV8K9:X
^999 jalan	MMLNMMNNMd
^999 kg	HJDIGdFHFK
^999 main	>?TDJ>6GYb
^999 miles	IKIJJLGKKd
^999 month	CHFfV<RS7<
^999 o99	FHKKIJIKJh
^999 o999	ZGIeA@AI?E
^999 on	GTLGU]ZHD8
^999 oo	@=DS^:7F:]
^999 paid	JKEEFIEIIf
^999 per	HIH[FIDEb7
^999 to	>DD]d5[76F
^999 xxx	4P@;--5_Mf
^9999 99	SJ8>U>MMR[
^9999 999	K[N>u/:H>J
^9999 9999	FO=>BC5kGh
^9999 99999	[PW?JBJGX;
^9999 999999	J.13TTm&)B
^9999 9999999	>;dX>KU<>B
^9999 9c	IGjGHAEEE<
^9999 ab	5=c>a:75<H
^9999 ah	DEH@FF@hDI
^9999 ak	:a@a>V5:P7
^9999 al	aE?<Da[6>4
^9999 and	@BAa]Mb7A;
^9999 as	HJBFBBcAa9
^9999 at	BEYU9]d2P(
^9999 between	KJLeDJWGD4
^9999 bis	@FIEYU8:i3
^9999 date	OW;J0OTUCT
^9999 due	G;KeWHJLDC
^9999 fax	KLMKKPELKh
^9999 for	EbKB=E??7m
^9999 from	IWJECHEGDi
^9999 in	A?DER7PJaT
^9999 jalan	MMLMMMMNNd
^9999 no	:X=aa=P>:J
^9999 o9	BAZ=c6X?B4
^9999 office	EHLDD]FXa;
^9999 ore	=E?BBP;?@i
^9999 pm	KMLCBClIF6
^9999 sex	EI5HIqL<F?
^9999 she	KMMEGCCZe8
^9999 time	GHBCH?qHD:
^9999 to	Za?aMJ7AH?
^9999 under	GKLG;UFKU]
^9999 unit	JJL>CGELIk
^9999 until	RIH9=7Uae8
^9999 valid	BFBBG?@5kW
^99999 99	OXe9K*+4La
^99999 999	6K=PRaC0GW
^99999 9999	IfM5IQBDSJ
^99999 99999	7Mo:<E695[
^99999 999999	CLDbD:@^@H
^99999 99xxx	HJDHXUE_>:
^99999 bad	[IK_FZ6ED;
^99999 date	CF=aO[bWD0
^99999 frankfurt	EGJbD:BEDa
^99999 hamburg	Q@FAP=8>kH
^99999 hohenwald	DacHH==A<5
^99999 invoice	JJLMLjLNK=
^99999 johor	JLJNJJMNLh
^99999 kuala	LMLMMLMMLg
^99999 logrono	WHHB]EaED4
^99999 marburg	;DCDFa4>>a
^99999 petaling	MMLNLLMMMh
^99999 quimperle	EGHIGHENdF
^99999 vienne	eGG?J]B?F7
^999999 99	c5?36;l/+<
^999999 999	GFHF_DBK^<
^9999999	fDG=MQ"5cB
^9999999 99	Q^<[TB9?Z4
^99999999	@5W7A=LG:e
^99999999 99	TFBIEZ=Ee7
^999999999	H@wQ?(.F9?
^999999999 99	fIBJQBIIH=
^9999999999	%[IWMB:A=d
^99999999999	PNO7UL,JMX
^9999999999999	TTq4FA%6/5
^999999999999999	JbLIUXKJH7
^9999999999999999	BBTSA<d@B7
^99999999t	XFGID;EHDf
^999o	GGBCEfEHEL
^99a	;7<cX=1;0j
^99am	aJGGH]YFF9
^99b	CFHoC<<C@I
^99c	BD@B<BYEFk
^99l9	>EHEB<@HAn
^99lb	JKHLIHILIg
^99lb 99	JKHLIHILIg
^99o	;[:-^(06aY
^99o oo	EFC?T:@DgK
^99o9	EGC;CS^EA[
^99oo	9?D8C:a;<a
^99p	@FDBg@[;5M
^99st	<EcRAD;8Ag
^99th	69aVR2EUKS
^99th of	MMMYZLB[H;
^99th st	FLLaJF;KGY
^99x99	IHJ=BE@JCt
^99xx	;DCB;hX>Y.
^99xxx	6A<6OJ3_Q^
^99xxx999	FGHC<BDCHp
^99xxxxxx99	OGFCJCCKBf
^9a	0FlB2;"o+D
^9a 99	GElEE?CCC<
^9a est	EG?IIHGFFl
^9b	8BpU9O+UR&
^9b 99	EBqCC<=@@8
^9c	58lQ3M+KPD
^9ct	CG??f:;FXM
^9e	9::/780Z8}
^9e etage	FGK?FJBIFq
^9er	BEXZBE<CBZ
^9ffice	]UGB?C_EQ:
^9g	QIFEaU=aD9
^9l	G30),QATMi
^9l 99	LMMMIFMNHe
^9l o9	AB?ACM0b9W
^9l9	;;W38R^8.^
^9nd	4^7LCPBP<]
^9nd floor	GYJVIN[JE:
^9o	P3A^3<R?;c
^9o 9o	CGIEI@AGDi
^9o9	h9<-70WU/L
^9o99	-M<D%H?SHr
^9o999	9;5>7aZ>_D
^9o9l	8>B<VF3<][
^9oo	.GN(VAA2"s
^9oo9	77PR6@ai.:
^9qt	>9FTSN[XS<
^9rd	:V>QH%IZYR
^9rder	FHDEF>AEGk
^9st	NW;b.^>8BL
^9th	G9:dM2EiNA
^9th day	MMLgIMDJJD
^9tt	GILJD_DcF;
^9x	;/;;760>Ht
^9xx	Q7@<VN1@dQ
^9xxx	e:X@NL21;N
^9xxxx	9BA@;d,=:_
^a9	<=a36-Kd-b
^aa	89eT:2C8VN
^aan	GX/HTb"S=O
^aan de	:B>3a[5QSG
^aantal	ACA?BB:Aa^
^aantal omschrijving	DFFCEE>E@g
^aarav	MLbMKF;_KF
^aaron	IS^JIZDKH;
^ab	Z/[0_R%#?M
^abdirahman	d>T@R85:8A
^abdirahman warsame	d>T@R85:8A
^abdullah	dFBEDRaB89
^abn	<6Ha0P>aVP
^abn 99	<7Ha0@>aWU
^abogados	DJJBEFk?D<
^about	=6:X;dXS/P
^about 99	>EF89am=:8
^about the	>=BV5QD.Pf
^above	XV2KaZNO9,
^abrechnung	==EhD;3Ai+
^abrechnung der	A?F^F?>Dj.
^absolute	MMKhJM=JKB
^abteilung	JMMLMdFIIE
^ac	EEC^@>;]<T
^academic	EDEIBGBoE<
^academy	72O12,*zO6
^academy of	MNMEJEGiF>
^accept	>JKFaa;G:M
^accident	iHDBBa8>98
^according	[JI@EX5U?]
^according to	[JI@EX5U?]
^account	%C;L~D>42V
^account 99	@CE?gZ;E?E
^account 999	>?F7[A[C5[
^account 9999	@CH?jC<EXD
^account holder	A@@<b@aB?R
^account name	CDDBp@CH?E
^account no	3:?OX91DSn
^account number	7WLJtC8A4P
^account of	EAJAaUa@<@
^account statement	BDHB{EEI@*
^account with	GKLGqJADB3
^accounts	5V@B_J^6?Q
^achebe	DKFDEVR:<a
^achieng	FFH>9;_^Y9
^achterberg	@=FLAPNa9Z
^ackroyd	VJIEIWBBa4
^acorns	=B@;AIR_ZG
^acorns nursery	@EA?D6ZKaT
^act	:OQYMUW2:Q
^act 99	JIL^JJ8II_
^act for	MNNHILdLLH
^acta	FEQ?DB_;BT
^acta de	IHSBHDhBG4
^acte	DF@aG]_9>6
^acte de	KJECJIgEIA
^acting	JLKaCHXBY6
^action	?9iXCB0H@G
^ada	E@=>FR;]f4
^additional driver	JLMHIKFMKf
^address	IUTj?FJ7>W
^address 99	Q<RV?HQ<8^
^address 999	^7Pa<?6GaO
^address city	HfGIC]DJH:
^address of	LUBgGHLIC7
^adeyinka	FJaFE?8EGi
^adjustment	GKKLJfIKIM
^adm	?:<>4JToI=
^adm no	E>EG;@?o@J
^administration	=fK5:>;D7h
^admission	=@e@@d7T72
^admissions	FIEAE<?o<:
^admitted	GKKAGb>XZ6
^admitted 99	MONMNdHJJC
^adres	[+1]W3&0&[
^adresse	M?T;=A9@Im
^adult	5?SNQ:DG.o
^advance	GJLBF9cGC^
^advice	L:CWeG5@OF
^advisers	Ik^EGIEJE4
^ae	;;aZR5479T
^aed	GHEEfCC^?<
^afdeling	GHH<JB:DEn
^affairs	JKbHKCVIE<
^affidavit	MNHHKIeJIC
^afraid	KMMDJDFGIk
^after	=55?FcXM:[
^after the	HHKWAD8F6k
^ag	yVTHD(L2'+
^again	;CCA/C*U)~
^against	BG8Q@ai5@D
^age	08JB^~R>@"
^age 99	297QYtL7Q"
^age sex	FKFIJnBIG>
^aged	DHaaBTP=M-
^aged 99	KMKeHGQHIA
^agency	HJ7V+CPUaH
^agent	fa3oTT00="
^agente	5@@A]<V?=a
^agents	E]KQ;E@G:Y
^agenzia	k^<6=8:B?6
^agnes	AHERBVST<Q
^agnieszka	IGK@D?EFBo
^agosto	DHD=F?S:aP
^agree	NJJV]a=B@6
^agreed	WGGb86R6TI
^agreement	4;=ab.~4@"
^agreement is	JJLcEJbIC8
^agreement no	HIJEiIRHF5
^agrees	LMKUKREaJ<
^ah	>@>9A<bf=B
^ahmed	SB_A<AR>>V
^ahorro	>@CEpA@ID1
^ai	GFYYGT:WE<
^ain	ZEc?C@Y<;@
^air	FHIDBC?FDv
^air waybill	JKLJHHKJKg
^aisyah	SJGJJZDD_4
^aisyah binti	UKIKLdHHB=
^ak	6^;_;RQ4M@
^akhtar	CHKaBDbHa,
^akinyi	BEI=3DgBQQ
^akinyi odhiambo	GJKB9G]H<c
^al	LKl:OK"eV4
^al 99	CC9<EG9^i8
^al noor	FaFUZSGX?6
^alamat	<=^?92a9:T
^alarm	JKLDJ?GGEj
^alder	?S;GK?VV?a
^alejandro	B8iD5==894
^all	N;TC,9oYID
^alla	CB8ZDc/[F6
^alle	@AB/AT_59^
^alle ore	HJHBIQ<EIc
^allen	HLJcCaaBH4
^allergies	GEFJJb?]G<
^allowance	EHF<C?_AaI
^als	O06+7DUZl6
^also	=BKPVH;R1c
^alta	7@OC@gT]7.
^altiplano	<>_>c<==@B
^am	++LO>Uca0P
^am 99	N14KPTXP&L
^am anger	DFGAG<2AAq
^ambulance	=D@@Bq;^@*
^ame	AAaDaFDGC:
^america	GaaHIFDIG9
^amina	ACC;;<YUl*
^amos	]EHV:?=D=c
^amount	?R4P~A"9DC
^amount 99	K<>>g@BD:W
^amount 999	@_>a_;2AK>
^amount due	=[G8IRDH>a
^amount of	KRJ^_F9GBG
^amparo	a@Y:;:a:?N
^amtsgericht	:;A=C0|13(
^amundson	HGIEjBBCEA
^an	IJ(=<EQ]XU
^an der	:=CADN2XWa
^an die	]_B<?2%iP#
^ana	ZC=?AgP8?E
^analytics	JJKFJF?IRe
^anbei	=ZEDEQ7=>c
^anchor	TJMEEGDHCh
^and	5EEaLUCWOZ
^and 99	EGI^Z9>BWL
^and are	]LM[F>EA;T
^and citizenship	KJkKKH:EIA
^and has	JJKdHa=?AI
^and have	BGG8AC9ZdS
^and in	LMMEIWSTY<
^and is	?EB5YN?XXQ
^and may	BEf<:L[A<J
^and model	CFEFKHAGJj
^and mrs	CGHIA2MdST
^and on	]KKYFAUC[4
^and send	JLJgCRC<CK
^and signed	KNMaIFX[H:
^and surname	KK@GLDo?GA
^and tax	GhGGCISHC;
^and the	<GBbLN9,Z[
^and to	BJH@X8n>Y+
^and we	FIJU9^:8I_
^and will	>HGKi]3H5D
^andrea kropp	KLMLKJLMLd
^angeben	FaIKJHaDF;
^angehorige	DIIFKT?dD<
^anger	DFGAG<2AAq
^angus	DMLHIXDFg4
^animal	8<75;>-0P~
^animal clinic	GKMJH4IH]g
^animals	KJKJD:JG[_
^anjali	MNMXLfAGE=
^anmeldung	@D=?E9r:B0
^ann	GIKF>DLIBm
^annahme	HJLKJCJMEh
^annamma	VJNKTFKM9a
^annapurna	KKLGJDAJi>
^anne	88FVa.j=37
^annee	:]7<=;2jQB
^annee scolaire	HIHIKHA^Z;
^annegret	0d??=2V:^F
^anneke	ABG=]>YSY3
^anneke vermaak	DGI@EAZS[:
^anneliese	CIJFG_BAd4
^annual	FT8YP&W6l.
^ano	A=:a=>Lb>B
^anos	BGECDaaAG<
^another	AGIaB65X6_
^anouk	BAA:B96l9D
^anschrift	=CB<C]L>=a
^ante	>88959{;4&
^anthony	T9S^UD+74W
^antrag	<BD>G=a]AR
^any	0G8a)JKTJd
^anything	KMMeF?C^D@
^ao	>>Q<;<Ya:I
^aoife	<A>WW<LP4^
^aout	DIV_GDV@F;
^apartment	B@Gc:BN@PL
^apartments	FFebEC?DA8
^apellido	@[J9=@Y>AU
^apellidos	HXo;6JF59'
^apellidos nombre	=b6GDXVFF9
^appartamento	GJJSD>fDH9
^appear	KI][GF_DF4
^appliances	IKLJJJFLJf
^applicant	/+UJQ)wPF&
^application	2^aVP*IQa7
^application for	>ZW]D;E;VH
^apply	KH[JKGWKa:
^applying	HKCaKCeGF>
^applying for	HKCaKCeGF>
^appoint	JKJBWHgHH?
^appoint my	MNMIJKeLKH
^appointed	=Ga?A<U,n3
^appointment	<FA:?o69YO
^appoints	FLKDHBlGGA
^approach	NLOLJJFNJg
^approved	RCEaY8:7[B
^apr	UJ:dWBMR53
^april	<PD<I#<_Rh
^april 99	_GHAQB:^4U
^april 9999	-UJC?"FaU^
^apt	YI8jEIC7IH
^apt 9b	FIIdGZHIG9
^architect	IGM:>E[JTa
^architects llp	LLNDJMIJeB
^are	7N@JT?VMCb
^are delighted	MNNGLJIgG?
^are now	ZHJOW77:SY
^are the	ELMCeL@IHM
^area	H6<kZ3P]+7
^area 99	JIIh]G<GE5
^arne	WBBeA76=:I
^arr	KLKJKHJLKe
^arrears	FJLW8GAH_T
^arrival	DE;@DCDB>x
^arrival sat	JMLIMNMKEf
^arrivee	CDCFECDIDi
^arrivee 99	CDCFECDIDi
^art	5?Rh=,'W<P
^article	BC3[W7d<<O
^arturo	@AD?lA7a;5
^as	I9RQP?X<t0
^as at	=C@C[Z5@f2
^as follows	LLIXaJWHG7
^as the	ZGFaBAWFA:
^as you	N^H58A]V5Q
^asa	JLMEeNKMJC
^asante	^HO:W7LT8T
^asegurados	kGGICE@IG:
^ashdown	AAFV<[8>IX
^ask	6;?=JZ8J?n
^asked	<YAV]a*M9D
^asked for	GKJZ@bB9SE
^asked me	IJK?^Z;b?3
^assessed	D<GaEYA:a<
^assessment	2s>k2K,4G*
^assessment year	HgJFHJGJDB
^assessor	?a?WC=;aU/
^assets	BGIS<AtA;1
^assigned	^UJE<IaHC;
^assigned to	^UJE<IaHC;
^assignment	DGF>TAV@f>
^assistito	DB7CGn9CD;
^associates	>aE;;^UDQH
^association	9<@qJ7ON3G
^assurance	~74604%9I"
^assurance plc	fLFLIHBJFD
^assurances	iGI@KIEDF;
^assure	m=2[93+4Y=
^assured	uDGN6D9E>4
^astrid	HIEGHECHHk
^asunto	^C?5d7J4a%
^at	69>JBh^aMA
^at 99	;:5VP]V(_C
^at 999	GGFZ?<?>Jc
^at any	JNJIISAgH8
^at home	DJH>Aa<f9E
^at its	LNOBJKHEHf
^at no	MMNCJHkJF:
^at the	DC;;@qYQE@
^at work	IEGDa9?a[2
^at your	QNNJDJIKFd
^ate	JMJEFiB>CK
^atelier	IHFBBG;BFh
^atencion	EIHGEFBFHh
^attached	?EG]g<9a26
^attendance	EIF?EJ:r@;
^attendant	CDF@@YXDc5
^attended	AJE>De7m</
^attestation	QFXaC?8;f3
^atti	IF:FI7mFF=
^attn	NP?HF,+5,~
^attorney	aDE7l@U>=6
^attorneys	[LKBF?fFA;
^au	U+H%NQaD[I
^au 99	S9U<Z?[8O@
^auch	7@B>BW5:>i
^auckland	]dNJHKJLH:
^auf	-Q8I6,WO-_
^auftrag	GFDDHX3A@f
^aug	;>HIINX6Ra
^augsburg	AGHGIC=FDl
^august	=YM(_8Tc=J
^august 99	FEfFORANCA
^august 9999	D_43_@>nH;
^augustus	BGBZC?a>^0
^aurelio	?EB?C;^iA/
^aurora	^BV7f?@D?>
^aus	;Ba=_4*<9e
^ausgestellt	HH]CIBf:F6
^auskunft	/AkBB5%9_K
^auskunft erteilt	7FlED93<a-
^austin	HB?cTZT=<-
^authority	:iYX=6::8J
^authority of	IGeFIFGHID
^authorized	GHHXYHK?b4
^authorized to	JJIZEISBa6
^auto	[@C:]U8C:X
^auto insurance	fNONNNBONC
^autohaus	EHIDHAAECk
^automobile	kJFIIIDKE;
^autorizacion	gEBC@;8aA7
^autorizacion de	gEBC@;8aA7
^av	0/T1.IY2+i
^available	HIDJcb@EC;
^avant	AED^?C9?@d
^avda	8DDBA[VEDY
^ave	M3Q48b:M?f
^ave apt	FLMJHCGI>m
^avec	<?=T=[^@W:
^avenue	Q@CZG=Qa3K
^avv	==?5_.X;@W
^award	C]GCEE6J5j
^awarded	AE@9>:5z6G
^awarded the	GJJBFF@r@8
^away	@BG94Q4<Um
^az	PHaDFYSUG3
^azienda	ILFIKjBEJ?
^azienda sanitaria	ILFIKjBEJ?
^b9	=?Bg;55k82
^ba	HHD^fE@GH<
^babatunde	BFBBFU^8^:
^bachelor	AD::A=Jv=4
^bachelor of	EIEAFC5rB=
^back	A<9@_jON)J
^back by	HKJ[Y>bFA6
^back to	AHIV8c937a
^background	EIDGH[c;:V
^bad	U@FYBSH^;>
^badge	AB_=>779<g
^bag	cHH>8O9?9b
^bahnhofstr 99	AaHKEa?EB8
^bahru	JLJNJJNNLf
^balance	24@2~4E3FQ
^balance 999	FBHDTCB>Bl
^balance due	MLNMH?NNMh
^ball	MMMAJIELKk
^balogun	FIGaeCRJB0
^banca	?]=]c96E@1
^banco	2652~4L:4"
^banda	CZ=<[;H?0^
^bandar	KKJMLJMMLq
^bank	H36H~3;59%
^bank ltd	ADE?tGCJ=7
^bank of	KLMLjMLOM;
^bank pjsc	LKMJgMJFEB
^bank transfer	DIJB6EJGRn
^banque	?E<?qB9?>4
^bao	AD@T<DAB=r
^baptiste	X;;a22cCQ=
^barnaby	GEJ9_Fa?=L
^barrientos	dHIGJ@B[D@
^bartholomew	>VB01aVW6Q
^basic	U7<@29Q9nN
^basic pay	EBLLEJJMi@
^basic salary	KKJMHKIMg;
^bat	X@DAC?;^:a
^batch	CF>AEu=BA7
^bath	GLKJF@FGIl
^batiste	DGIIBXAJFd
^bawah	D?=DCd1aB8
^bay	:[:ZZMNNA?
^bazaar	HcJWGHGIA;
^be	EFAEQTX<HY
^be filled	HaCHJW<HXL
^be my	MNMIJLeMKH
^be paid	]FK?W<8Pb=
^be returned	FMIE_I<KG]
^be taken	DGG=d@U94Z
^be the	LNNIJFfKGA
^bearer	EHFBc>_@<I
^beatrice	L<D6>9]@PZ
^beatrix	RJLHD=AGeD
^beatriz	@]?b<98c;5
^beaufort	aLMaKHJJH9
^because	WGJ?BWPRc.
^bed	AHZ@>a8><[
^bedrag	b<C>>B;B^E
^been	+DaYKRBLe/
^been awarded	LMMHILJhEA
^been employed	KMLLEJEHeE
^before	TD8R0PPMaG
^before me	MMGGKJkEID
^before the	^JLJEGPD^;
^before you	FGGOAN=<R^
^beginn	_IJaIA<IE?
^beginn 99	_IJaIA<IE?
^beginners	LLMHIDXg<7
^beginning	><IFaEEJe9
^begins	]FIVD?>^O:
^begona	hHF?A?>[E5
^behalf	YEE5a=^C7N
^behavioral	IMLJKeDJJB
^behavioral health	IMLJKeDJJB
^behind	?CCR<?b?:[
^bei	HJZ,8a/"La
^bei der	GIJ@K]P<CT
^bei uns	aEGEH_9>;P
^beim	<<A=D5S9a_
^being	?IE_./Y@9g
^bell	AAD@[GTP6Z
^bellamy	EVJI>G@I@d
^belongs	DD^@aVU9>9
^belongs to	DD^@aVU9>9
^below	=B?N@GJLVj
^below to	DMKJDK@LfG
^belt	JJJDIW8[a>
^ben	bY;A@8/<5_
^bend	NECaSBNXB5
^beneficiary	e633ZQ/:]?
^benefit	gU>3%53;j@
^benefit statement	CHNL:LHKk@
^benefits	q2@*4->9Jh
^bengaluru	H^SCJGWHT;
^bergen	FbIHWECEQ:
^berhad	fCHCYE>FAI
^bernadette	;?=:SI*R,n
^bernard	XCBX?5Y67Z
^bernasconi	69^@>9k<=2
^berth 99	IKLJILKKKh
^bescheid	EcJGFG?cC/
^bescheinigung	??CaDb]/=*
^bescheinigung uber	EBFcF6c7C6
^besi	MLNM@MLIMf
^besprochen	DDGAIa7=?c
^best	=DB8?N=eaB
^bestatigung	6<W:=0a<8]
^beste	T>;)<3T]UQ
^betrag	Z;E7X*/<Z^
^betreft	W@=k?U0W7#
^betreut	]FFHFf=JE5
^betreut sie	]FFHFf=JE5
^better	HKK<BZ<Z<]
^between	BCDuG4d9R2
^between and	JLLlJAFGCD
^bevan	GaaZ=?>Z=5
^bhd	OJIKIHJKRn
^bi	KNHLLDgKJ@
^bich	TEEBDGAC@i
^bich ngoc	TEEBDGAC@i
^bien	DHGBEa6WBO
^big	JKKDFBHJHh
^bij	077+6GcaTA
^bil	GILLIJIMJd
^bill	L_?J%D:A*~
^bill 9999	HeKVGJIKF3
^bill date	<;F:-VEH2}
^bill no	<aCQ>_8G=S
^bill of	HJLHFKDMKf
^bill to	?YG==7?F>v
^billed	PCDR48UE7m
^billed to	HKJI?KJMIj
^billing	9VD4M_6C[Q
^billing period	FAKE<ILMEn
^bin	^EZ9=/JLe7
^binti	eA=?@aV=U.
^birch	BHFa8Y<HEW
^birth	G6b87dgM=1
^birth 99	G:f<9h@a?"
^birth 9999	Q<RELTL:AS
^birth certificate	ACODGNd5DR
^birth date	HZRZKa=HC;
^birth june	FKBKL8ZKJd
^births	JJQJL@eAID
^bis	G'E"SB"Zab
^bis 99	/366M&*YQj
^bis zum	EDJB_@7=i0
^bitte	)N269(_e(V
^bkk	GKIIKh@DHC
^black	A>W973U<6m
^blackwood	LMKD^E<FUR
^blanca	EDFGmFAXC0
^blk	<BF[PW?F;^
^blk 999	>DHFSXCI?d
^block	L>P[QHOZL8
^blood	8@^87o5P3C
^blood count	ILLKKXJaH;
^blood group	CGdHAd@GD/
^blue	H14AD"CfRb
^blue heron	?D@CBAZS]9
^bluebell	cEJCFA><;^
^bn9	IKMdIGFGFL
^board	G;KR?K"ad<
^board of	VF>CFA9f]4
^boat	BFH78:W68t
^boateng	FHPe=?8V?L
^body	BCEBGJNJIi
^bogdan	EFJGR?GIDh
^boiler	BBH[Y6=<@a
^bologna	FIADG@BAHl
^bon	>A=<W4189q
^bonafide	KKJKEG@dZA
^bond	gEFb8D;F?7
^bond lodgement	HIIhFKILI=
^bonfanti	=?>=81[a?V
^bongani	FGKAcX?FX8
^bonus	CFJD>FDAx-
^book	O9<@[*U@TZ
^booked	FHGCCBDA6}
^booked by	LMMMLJLMBe
^booking	;=<8/RQ:#y
^booking confirmation	HJJGFAAG2s
^booking reference	KIIJJGHIJg
^bookkeeping	F=JC<C@a4e
^books	AEH8^:4:Vf
^boon	TEFDAd]D==
^boone	C;g?B;SC<I
^born	=:J<JdXHIE
^born 99	>F]<RhR9:1
^born on	GH:@E<SMNc
^borough	;^aO78Q;6Q
^borough of	@D_5=:U>>]
^borrower	ABGXj>;DN>
^both	NHH:ST_8X>
^bottcher	?^JDEEZ<Z3
^bought	>EF2d<9;6f
^boulangerie	GGKJJKDEfF
^boulevard	AJJhHU<=D:
^bowers	aKMGaILLG;
^box	PRDMN6PHIU
^box 99	>c?d(0,6Ka
^box 999	PO@W5<Sc[<
^box 9999	a3NEeSF8L9
^box 99999	VE]AdV<ED/
^boyd	LLMKWeHJI:
^bp	:<KS8s4;PD
^bp 999	IKGKHjCHD@
^branch	?671~2[9B/
^brandvold	ILLFIUGCGd
^brannigan	CEYaB@:?ZO
^breed	BFADI;>GEs
^breen	ILHDK<_EG^
^brendan	BED;>RIZ9a
^breslin	JMLJJa;?C_
^bride	GIa6FFU@DX
^bridegroom	KLGGLKfHJC
^bridge	cDH;7d8f92
^bright	L=B51V2HlK
^brightwater	VBGV<VVF]5
^bring	=BZ5MaV^58
^bristol	GlMDBCDDMA
^britain	DEiC?@B?@;
^british	FMJKIIJFEf
^broker	IDJEBDDG=k
^brokers	aFJEDR=G<X
^bronwen	MKMBE@XHDd
^brother	_B@7OUM8KV
^brothers	IIKCCDAHXd
^brought	GHG@XN:XE^
^brow	HKKOIIBIIf
^brown	aE>aB7<K?W
^bruno	_BGBC3:S[G
^bs	=B49U3;V:g
^bsn	<;5:AQh?]1
^building	07Sn_BRJ)3
^building society	@GK>kFaE=4
^bulletin	GHJIJHFa[8
^bureau	R;Q8>5X:aL
^bursary	KMMFIGJhGA
^bus	8>V/7*DY^_
^business	3R..@4o7]S
^business name	Ea>FFE:F?_
^but	@I^)P+/XPf
^buyer	;=@aS:1B6k
^bx	DIFGE;CHBp
^by	976OFNKAU~
^by 99	CGI?P9S_DY
^by cheque	LMNLJHMLLg
^by dr	=BB<?k6Q5O
^by mail	JNMBHUYDa7
^by the	4KOIMHpaO(
^by you	JLMFMFCMJj
^by your	KLMCIHDEFj
^c9	f@AC:A=EYI
^ca	O9RaIFBXAH
^ca 99999	]AQVO6BaMD
^cabinet	_?@V>[39<Q
^cable	IJJHBDELIi
^cada	FIHD]aRGG8
^cafe	BECC@?A@;t
^caisse	c5/6_1.2a=
^calder	HKIaFA<ID_
^call	VOW[&G"aKL
^call 999	ELL_HfCGC4
^call centre	H^HIIMECa7
^call me	_LJEJ>CaR7
^calle	;@7e69b7=P
^called	AED_<>N=8f
^called the	LLMeJKDKJF
^calls	KMOL]]IFX:
^callum	<MB7::VZTa
^came	;EFP5d0Q/a
^camille	XaHHFI<DCS
^can	?>GI^I?fHG
^can be	EI?IHF;aHa
^canada	AYgAK@W??3
^canal	JJMEJEIJDl
^cancel	EKLC==BD>v
^candidate	ED@BA;Mu27
^cannot	EGG9DUNR<a
^cantidad	EGG?YC;AFh
^caoimhe	HKKGDA<>[a
^capital	@PXBcDQB;7
^car	;Z5QAA<K/n
^car hire	IJKFGGEKIj
^card	S/~(OQ+8(Z
^card 9999	?CYBd:7MBM
^card is	WFnA:/:A=J
^card no	Y?a??WGR:2
^card statement	LLMLgKLNK:
^care	5-2"3tXQYD
^care plan	BKJ=EmYC>,
^carer	AGH?EX:YXI
^carers	KNNFKYIeF8
^cargo	BeD>DA^B?G
^carry	DHDP>6<@Xj
^carta	Z@_B<:_<<6
^carte	CEfFEB<DDS
^carvalho	FGHHGA<Te=
^cas	FIIGGGX^Y2
^casa	;H?Y?4Q:[W
^case	;>L5NOeQ5U
^case no	IHFCHMlFG;
^cash	7;:/^85:K|
^cashier	IJIKHFCKIq
^castellano	GE=c<9R>;Y
^castle	?BD>HMV=8j
^castlegate	JIKGAKFKHe
^casualty	lHIFFFAJF=
^casualty company	hLJIIHDLIB
^cat	BF[c@ZA<?B
^category	<CcFC;4X@a
^cause	HIH@]C^D]2
^cause no	MLLFMLfKID
^cc	FJJcDZFGX3
^ce	=;K.caF).V
^cedar	]@A;P]8R9K
^cedex	V=B<>@<>Wd
^center	H[;;IoGK82
^centrale	FH<GG>@CDo
^centre	#H)A:u;SH[
^centro	WC>3;b-c;D
^centro de	FLIFIi?@I@
^certifica	AE=TAc%_<N
^certifica che	ILGGJk;BKE
^certifica que	HIF8G?5gCW
^certificado	76B_5WFh5<
^certificado de	=;LU<PQa=H
^certificat	08,18EDiAk
^certificat de	>A<=@6PcK]
^certificat immatriculation	EG?IIHGFFl
^certificate	PL9KFP_[3I
^certificate is	CJIGFA8VAi
^certificate no	VFea[P<B,,
^certificate of	XK3U7:Mb>U
^certificato	HLFDJa<CIZ
^certifie	@FB[DX.Ya/
^certifie que	FHFDHE7_a7
^certified	UB8I;6n4:V
^certified that	GJESCEi@F:
^certifies	:B:4Q8?fd+
^certifies that	;C;8S:*he/
^certify	MFI:JX@ZUN
^certify that	MFI:JX@ZUN
^certlflcate	WT00PRXF["
^ch	CEG<WE6@Am
^chain	EDB^d=>F:J
^chair	DIJM=;6BYl
^chairs	KMLFbDFEi/
^chambre	ED@CBGQCBe
^change	J=;/,Fg;1n
^change of	TD@:;BPC?o
^chapel	?G]:BX5P4a
^charge	LQ8d7IE,MW
^charge demand	FHNpEJIKF/
^charged	;AE+G79C5~
^charges	4%?_Pc7B2Y
^charges 999	I9LgJKKMJD
^charity	@FFUARW:]G
^chart	DICKIj@EIB
^chassis	]a9BHH<GET
^che	R:LS'HaK0R
^che il	?EC,ASf7BU
^check	K?<ZH=PK?Z
^checked	FhGFCZ@GBO
^checklist	FDE[D><X_0
^chemin	ZBDWUA9=YD
^chemin des	]EG<DE@A]P
^chennai	PJLdB^DLF=
^cheque	ADI<2:A@_n
^cheque no	KKMJBCJJJn
^cheras	MMMNNMNNNd
^chest	JNJGLgEHKC
^cheung	JLaaRNB>J7
^chf	_Y]==P6A<?
^chf 99	F]_AE>;DCN
^chi	GGaaH:;BFV
^chiara	FD^>H>>ECe
^chicago	=GEILgGLGD
^chief	>B_[FVa=:5
^child	=2"*.r^]"T
^child health	IMDMNk>FL?
^children	.K2*/egIEY
^children clinic	MOMMLfGGI?
^chipped	LLNFHFGLIi
^choir	ILNCC<C^B_
^chu	BE4]EBSDE^
^chur	a?c>?40:=W
^church	UCFVR8/G5g
^ci	ABbU@1WK:E
^citizenship	;2~6<8>=:)
^city	=]L:@a^49M
^city of	9;K4;1h8;f
^civil	3Pa,56gP1F
^civile	EE@@G;oBE7
^claim	~47&34d2N2
^claim form	bFIJJ;_JG8
^claimant	aFIRDGbGC2
^claims	~>@58IE=-"
^claims department	fLNLHKIKD@
^clara	BGGaB;^YAG
^clarence	TG;IHHPJHc
^clarke	PJIHDIDIAi
^class	*Mc@A/C~+4
^classe	5<3:>1Vk7O
^classes	UGB?@=>f7S
^classification	JRCMK@dJUD
^clave	RCaHBC6IDc
^clean	CB?Q84aU5W
^clearance	Bg.WB<f681
^clearance certificate	G_8[HBYAE;
^clerk	HHHTDBO?o+
^clerk of	KJIDHIVDb;
^client	0M@SE=P']a
^cliente	6@>?:.=A<z
^climbing	EKGEFEDT@d
^clinic	;<63E~7:M9
^clinica	;@<=<k2;AP
^clinical	GLHFIcXIH;
^clock	EII:?;MEaa
^close	EYCBF[M;]H
^closed	LNNHGWC>;h
^closing	A@HnU:@Ba-
^closing date	IGLiUEHLH6
^club	/=4/2+B+'~
^clvll	AAf@B:a;C:
^cm	J4p,3g"*+E
^co	UOCFPCB5@i
^co ltd	X<DB<DVGUa
^co operative	>DCUf@<D>T
^coach	?C@<5Oh2QP
^coast	[?EUGb8P<E
^coat	KKGFDAdHHQ
^code	Maa0OTU@N0
^code 99	FYHA[H_IC4
^codice	@[QEB9<Bd8
^codice fiscale	@[QEB9<Bd8
^codigo	A?dA=@;aAI
^coffee	HLJFADEHRe
^cognome	3Si56>=0f7
^cognome nome	;/[9;II6k@
^collect	AFG6P5JT:m
^collected	AF>>Rc[A<H
^collection	IJcKF:GKFQ
^college	775.5,)~Q(
^colour	A@@=EG4DBv
^come	8A@_HLNGVG
^comes	gDG8?K2CUU
^comfort	E@ICWZ]@<A
^coming	FLK=B:D<[g
^coming in	JNNHHHJHDk
^commercial	YDDBdA8E;Q
^commercial bank	GJKHlJBJH8
^commission	#0S6I3)aVg
^commission statement	8EIG7HAKaa
^commissioner	D<?fGE:Gd1
^committee	EHF^@9R9WR
^common	EILWiI<FH6
^commune	EB??DDj7CR
^community	;GZZ4M,a6P
^como	BBBb>?S2<[
^company	Y@;^L7T;Na
^company no	KMNBJMFMIj
^company reg	LMLNMMNONd
^complainant	FKCGIBnGI8
^complete	TA?K<[ZX@F
^completed	@B>=@M8z:5
^composition	GFA@DDgYD>
^compte	/L6SfR00PH
^compton	FKLC[[<@>X
^comune	8aN56PY38?
^comune di	8aN56PY38?
^con	.5G7LHdXPF
^con dni	GJJC]HaEE<
^concepto	=]48VW7<@X
^concern	@D@8NNUUaC
^condiciones	gHIKHGHKH:
^condiciones particulares	gHIKHGHKH:
^condition	BB>a@aa;9I
^conditions	KLK_KaEHK;
^condominio	>ACZ;5^?DS
^conferred	JKGDGF>lGF
^confidential	BEY=C^AMf=
^confirm	9AD]Y5[2RJ
^confirm that	AHFXJ?a<LM
^confirmation	N2PHn.@D)a
^confirmation of	?H^ZU@UP7B
^conjoint	>c7B@DV;^5
^connection	GFFAGCUKAg
^conseiller	EHHI_E?_C:
^consent	DGFRFjFaC,
^consentiti	KMKHLeAFLE
^consideration	DGDk]FBH>2
^consultant	<BF?Wf9@NO
^consultation	>D@CEk;CBJ
^consumer	:;@6a<3D8n
^consumer no	GFF>GBCKAl
^consumption	GHLBELJMGl
^contact	9LEKJ[b=?G
^contactpersoon	@@F=EY=?@j
^contract	D07Bp&R2^H
^contractor	ECEjAK?EX8
^contrato	>?:T?@JC?n
^contrato de	CB=VBDMECd
^contratto	<EBW>3e9AQ
^contratto di	@IGaB;d@F;
^contribution	XFGCcFCJU4
^contributions	:aB[PF:Da3
^conyuge	Za=DZ=7FD5
^cooperativa	a??Be:<DBD
^cooperativa de	]AADg>>ED2
^copperfield	CCF>iB]D;=
^copy	=R.a=3iC6Z
^coral	JKJAfCPZ?3
^corentin	bAF^BC7>=I
^corn	HHKIDAWFGd
^cornelius	F[J?FBAFg9
^corner	BDE;^S;9:e
^corolla	GJLJKKDILd
^corp	=WG6=A_FUX
^corrigan	HJHF9GeECQ
^cortes	KLMJJFHeIE
^cortes mendez	KLMJJFHeIE
^cost	YCDM;NI?Pa
^costs	DFJ]95?C<o
^cottage	WEHP4KUY*V
^could	@EHHYa3Z,O
^could you	CFJNa_;U1G
^council	%g-c+H#aW@
^council tax	CjLVBJFJ=<
^count	HKKEHU__D2
^counter	>CDZTZ;DYE
^country	9Jr=W<4@;O
^country of	FGdGIHEGIP
^county	0bAED9|2V+
^county court	HJM@IGfJES
^county of	HH@CGEkDDS
^couriers	HIKI>FHHFm
^course	6EV48G-jHO
^court	65L;5Q~*:H
^court at	IJJ>HDoFG:
^court of	DCE;=@z@:<
^cover	h9>c0JY5(D
^coverage	fIIDDDDJBT
^covered	fEF9>>;C9_
^covid	CE@CFn=CD:
^covid 99	CE@CFn=CD:
^cpr	^DAA@WLaA3
^craig	CFBRB63aaP
^credit	+;9>}.TbN#
^credit card	LLMLgKLNK:
^credit limit	MMNNdLNON=
^credit union	?OE;dBZA6J
^credlt	EAD@a<^E<D
^cres	A;FaCI_IEM
^crescent	JEDV>E>M2i
^crew	LMMDLEHLKg
^crime	>ALaJJgLI4
^criminal	BG>GIEn<?G
^cross	[Ya<Q<:[9/
^crown	9BGB>c_B@D
^crown 99	HKMGDdZJE6
^ct	Z8<L4hD:2]
^cu	DDVo=9=?>2
^cuenta	>A??l=<FCC
^cum	SHFFDDBe@P
^current	>RFQT><EfI
^curso	FEF>GC8nD7
^customer	;1@)V*7T=~
^customer no	IKNKFLKMLi
^customer number	IKNJCMMLKd
^customer reference	@@JCNHCj?E
^customer service	aDEEj>?B<G
^customs	ChY<@?9A9X
^custorner	;><8R.U>9j
^cut	ACCRUD4:^R
^cv 9999	NMMHKLdLHB
^cycle	GIIFV<@ZBa
^d9	DHNeHYAEG;
^da	')JNTD_%#]
^dag	DHE?H^:Ae7
^dairy	IIMGgEFIEG
^dal	;A9a?LaZ?&
^dale	LKMKHCSNLd
^dalla	_D<9BW>A^<
^dan	A?8ZA^4g=0
^dank	@DG;EP39]a
^dans	BCA=>AT8Wb
^das	)/7QMN4L+o
^dashiell	HJHF9FaWCO
^dass	jCCDG=3@<U
^dat	aIF;FX4a?I
^data	,M]K)T2QTR
^data de	HIQKJF<IHc
^data di	D;aEG3VB]@
^data odierna	LMKJMdDEJF
^date	GLCPOdLHNF
^date 99	CNCZYULLN<
^date 9999	N9W:LUJ@OZ
^date and	HFEGbZSBB:
^date april	EEH<=GBB=r
^date issued	NR7d9E6RD^
^date january	?ZIg<FFH<9
^date july	CDIhDG=UCI
^date march	SINHCJKKEe
^date o9	FGGA?UhH7F
^date october	IKIUIdMDF7
^date of	VD^</ePJI:
^date particulars	FHIIhFBFU<
^date sat	KMMEJFFGHi
^dated	C[DaPAa;>D
^daten	@dEF?<1C7^
^dates	PIHUD>[8_A
^datum	aU"H<;5QMa
^datum 99	RS(I/FJ"Va
^daughter	O9M;Fb_M8=
^daughter of	?F9Y?Ng8=Q
^daughters	ZFF;X<7@8b
^dawit	HJ^EHBBDFe
^day	48FJAZaTEL
^day of	ADX]O8]Q5A
^days	05BI>d4>Oq
^days before	MMNaKaGIG:
^dd	NE8?P@FFPb
^de	LNQ<X8MV>R
^de 99	@@<aA7a8<J
^de 9999	D1)MQ%iUCD
^de agosto	FKG@IDW=b8
^de edad	>BCVe?WAB2
^de famille	eGJGD=O@@<
^de heer	8=@a;;WRWD
^de la	K?Oc-XK"aD
^de loyer	KLLBLLHKKe
^de marzo	aFFB[E/AB]
^de mayo	AC>g=<[7?L
^de nacimiento	<;b=?Q_=B3
^de nascimento	HIQKJF<IHc
^de salud	SG@BEm;>F:
^de san	>b>:5=RZ<L
^de seguros	pEBA<<;CD3
^de su	JKIAJHhGI;
^de9	BDA<?7X;@k
^de99	IHKIiHIKG8
^de99 9999	IHKIiHIKG8
^dealer	8?W9<5-=>z
^dean	FJJ?C?bBc8
^dear	UJ<S1WA[QQ
^dear madam	cJKEEG[FB8
^dear miss	CEIfDZ@T7?
^dear mr	CaS^:Y7WX2
^dear mrs	X?CGRKNM5a
^dear ms	_@D@LgY-K4
^dear sir	^[GN8<6O2W
^dear sister	hMNCI>I^B2
^death	n8-J>Aa4N?
^death of	[LLcDG=D7T
^debit	K@CRl;bF9"
^debit credit	IFK[cJHLG5
^debtor	=<G;m@XF1B
^dec	RPV6@KJGFW
^deceased	W=730TbBWH
^december	/48YI-PMaV
^december 9999	39?aA5QX_H
^declaration	Bi68;7D25c
^declarations	mJJHFHPKG@
^declare	IJJ@GGIBEn
^decree	LKLGGJfJIA
^deducted	DpGERC?F74
^deductions	DXCIAEAJh<
^deed	??:~27D96#
^defendant	GFG9HGsGD:
^degree	HTGBEE:nE@
^degree of	KKKCGG<lFC
^dei	5<6g1MT_78
^deichweg	k=A?B9T9*Q
^del	LAIBD/TXJU
^del 99	]@?W<-5>>b
^del altiplano	>@aBg>>>B0
^delacroix	A=>Z4>PA;g
^delighted	KMMBIHBeCR
^delighted to	KMMBIHBeCR
^deliver	IIHEEB?HFl
^deliver to	JJIFFDAIGk
^delivery	BCA8:IZ<8l
^dell	4:2W2M[X]1
^dell appartamento	GJJSD>fDH9
^della	9ZM+Z?KP2R
^delle	HDXCH5;]_>
^delroy	==8Nb?SD:a
^delta	B@D:QC:?Fr
^dem	bWZY?.5QU1
^dem 99	iHJEI@>B:M
^demand	<UEr;>;G6E
^demande	;=T<X>ROYD
^demande de	>@S@BDW:^O
^demeurant	IJIAIHb?Z;
^demirtas	IIMGID;Baa
^den	""1[)OL[?e
^den 99	@CFaF>2a=W
^denise	EGJG>h@CAX
^dental	NH8/(|I5%C
^dental practice	JNMJMkHKH5
^dep	ACDAAU@D?j
^depart	EGFIFDGHCl
^department	>RjI9]64JK
^department of	,N^;4WOF5a
^departure	DD:BBBBA>y
^departure 99	JH<JGFEHIl
^deposit	.76za7U)4E
^deposit balance	JLKKfMIMJF
^depositor	GIJDfKJMEA
^dept	EEGHAbAGi2
^der	*G^M?N8HS[
^dermatology	KLNIJjKLJ:
^des	ZV"CN3M_CR
^des tanneurs	UDA@GE:;eR
^des tilleuls	GGFJI<EWGc
^des trois	a?BA?A8YUO
^des versicherten	GKHJKfDGJF
^desa	GH3IFBkEGF
^description	?a6W/l,;CR
^description hammer	LJNEHJGLJk
^description qty	GgKHAaIIC6
^desert	VOHDVC]Z?8
^deshmukh	LTaJKW9KGY
^design	IFM=>FBH@v
^designation	?ABD<?9Bb]
^desk	NA@K6F*TWg
^desmond	>CCTYD8R:a
^destinatario	@E?B]7A>Ed
^details	1bHTS.aFR7
^detlef	e=@;?11<6g
^deutsche	59EIWC9Fq4
^devi	FDa;]GDHBY
^devika	EHGTZG]JE:
^devis	:DCBA99><x
^devis 9999	GJLJGIIHHd
^dharan	JKGIJaE_H<
^dhr	BDD?BSS<Xa
^di	2T@ADbFF2V
^di locazione	@IGaB;d@F;
^di nascita	G@dIJ8YFAC
^dia	AEC8Z?M5aP
^dias	7>819QFce;
^did	:CBQ0S@?Va
^did not	AGHa9^38PT
^die	DT%H%;LdMU
^dienst	BDA?CZ<?m/
^diez	EJFDFa]CF;
^digital	CHBGFZR:BZ
^diploma	CE<@D?6v<9
^diploma in	IHIDHE?lB?
^direccion	>[d<=91]@2
^direccion de	DBcAC?9_F:
^direct	gGIFMFDHS@
^direct insurance	fLMLLMILKA
^direction	ChCDEF>Y<8
^director	X=Y=_RT2R4
^directorate	:Za?A>0=[M
^directorate of	?CdBDC7EaF
^directors	[aJ<??PC:X
^disc	HF@IEZEIBe
^discharge	DG@E@mWE@2
^discharged	MNMKNhGHHA
^discount	WHLICU_KH9
^disdetta	AKIRD>gCH=
^disp	EHGFGmDBG6
^dist	DGZF^CSIS:
^distinction	MNNJLGHdIB
^distribution	?8E>UCIG9n
^distribution co	JFLIEMMNKg
^district	-GUS,+O<jG
^dividend	FGIBrD=E<4
^division	NVG09:mEV;
^dkk	ILKYHAFHAd
^dkk 999	ILKYHAFHAd
^dl	4^j]3HG33"
^dlamini	]@<N7KUPa(
^dna	@B<jBL/Q<E
^dni	:@7;S;l:<N
^dni 9999	DI@HGEkEG>
^do	*WRHaA_L"C
^do not	JFaR[LRO=;
^do you	IGIFC8>aCd
^dob	B;e88{<K1+
^dob 99	4<d9;sAN43
^doc	D<[m7A3EL;
^docteur	EJECIp=<A5
^doctor	@:567n@TLR
^doctor dr	AIHGEB=YEd
^document	6:Q_a2514f
^documento	84T47-R46r
^doe	QDHF^Y<E=T
^dog	OD@LD;YXAS
^dollars	EGHXcA9F@P
^domanda	E:d@G[2AE<
^domestic	PDD;F=_ETS
^domicilio	R=N996a9ZR
^dominic	DIHWI9?VAb
^don	O><PX8Y(%e
^dona	>DB5XVaQ>D
^done	EHE?DJd=_;
^donor	<CUU<m<;7B
^door	0O7[TC3SWO
^doors	IIJDHBCGFh
^dorothy	BaGC=aOF;8
^dos	><.Z5X1:7e
^dose	AC<=Dz<=>,
^dossier	;DD:C@Y>[a
^dott	8=9.8{a/:"
^down	;BE1[Q2[7X
^doyle	DHJAP97:Wh
^dr	I/.*.~507<
^dr med	VFEEEo7@A5
^dra	ZFABCeA?D7
^drawings	LJM?DEfJCM
^drawn	EDA:]9n9V.
^drawn up	LLGFICmAC8
^drive	c>@TK;18bT
^driver	29p>29BG6m
^driver and	KLTELICKKd
^driver license	DEvVD:9FF1
^driving	8:m3SKRV23
^driving licence	ABlBZ4S??3
^drug	_LLEIRGBZ:
^drummond	EIKUEEVEb:
^dry	EGIa@;=WAY
^dt	@BB=<G3@ah
^dt 99	@BB=<G3@ah
^du	aIL.6;BQQ_
^du 99	L8S8;1T4Ze
^du lavoir	CC?BDD?XAh
^du marche	cFF?H<CAC[
^due	:_:XAP;5Ej
^due 999	<YD3B6RDVf
^due date	6:A^ZPAE5a
^due on	BBIV2MKC<h
^dues	FHK_<EEGb9
^duke	HHFFG>WKHi
^dunphy	JKMCdFFIEQ
^durango	JLLBJEGJHh
^durch	9>D@Ba6=]U
^during	HTGFEDQ_Y8
^during the	KKJIIG>ca<
^dwelling	HFDnDE>C@L
^e9	55k232P62H
^each	QDF@hCO@IN
^each month	HLLOCCFLGf
^eae	HIeHHGBIFE
^ear	ILJEI[WYF6
^earl	aGH@><>?=o
^earnings	=4FDHAZFs0
^earnings statement	G;JL:HHLlA
^east	:TR778H5ai
^ec	KdKZJJ?HID
^ecole	ADF>A;9n9M
^economy	EF@DCADBDq
^ed	AC];@_Z9B?
^edad	V;9QaaO6:(
^edinburgh	NJKAEFXFg5
^edith	IKMCHeABEP
^education	KD??P5AnW1
^edward	ZGK=A>=C=r
^ee	;=~::12MG3
^eee	ECO>?>DDBj
^een	5<i3:8-UOK
^effective	nFE<=@XF@O
^effective 99	lJIMFDJLE:
^effective date	eKJJIJSKKA
^eg	CBH^lB>B>*
^eggs	CEF8A6<=:s
^egp	HIJFQIAIDj
^egp 999	JKKISIBJEe
^eheleute	7^@l>0(34S
^ehlers	;BFBF9Y>l/
^eighty	GHJ@kC?A<T
^ein	8S@;?]J9G^
^einar	:777A:e?a=
^einen	>DD?I]06=g
^either	IJJEcFYIL8
^el 99	FGBiDDR<F9
^el idrissi	L^;;8H.;9c
^el presente	BECZEX2eA3
^elbtal	;FID]F@Bl1
^elector	DGqED=;BF<
^elector name	JLfLKDBJJG
^elector photo	JKeLIFDIKG
^electoral	EGqAA=8AH7
^electric	DEH=BEDKAu
^electrical	EFdZJGB=AD
^electricity	>;D<2BAD>~
^electricity bill	GCHH=HJLHl
^electricity distribution	GDJF?IIKFm
^eleni	Ga@AIT>aB:
^elevator	EHI_E?8B]I
^eleve	CDDAC@3z-.
^else	HJIXUH]GC:
^elsewhere	JLMDJfIGCJ
^elwood	FKK<G@cIBU
^email	B<@MWXJC9a
^embassy	DImAFE7>@N
^embassy of	EJkAFF8>@N
^emeka	@BV>?J7O<i
^emergency	+:K1.vSF@G
^emergency contact	<@W=<ZeB:B
^emergency department	JMILLfHLJB
^emilia	_BE=AXa@B6
^emily	gaBLA;RE>;
^emily carter	LdNPKJHLKD
^emision	DD@a<D@HEa
^emmanuel	EFGATA9F>i
^emp	PEIA;TAEdK
^empl9yer	C[BCEZ?H^6
^emploi	EGHIJI@5r9
^employed	DEH><?K=v2
^employed by	IKLEDHTCg<
^employed with	KMMLGHHIdG
^employee	P_79:,;4~"
^employee details	LfGMKKELAG
^employee name	@JCE9;:D|1
^employee no	G@KK?IHKn?
^employees	JJHJGIFJk8
^employer	KgL26IJRh"
^employer name	ClDICECIQ>
^employment	2WP463X1{"
^en	"%5VN/HQQp
^en el	?EYVBW=Oa,
^en la	@FA4>8(ebR
^end	>ONOc3F7PO
^end of	;T@Fe8@;B[
^ende	CBGUEa<??X
^ended	B[JEaHDFY8
^ending	7KCIY936jV
^endowment	eKLJCKHLHA
^enduring	KLMJJFHeIE
^energie	IKMIIKKIIg
^energy	@ADW/E@FDu
^enfant	_869:.Yb0F
^eng	:A=W?RVX;Q
^engine	Z]:CHG?HGV
^engineer	9CUd?70=o7
^engineering	JJHIIJBhHC
^english	293EJcaXL<
^english copy	;BC<9Tg@ZA
^enrollment	^H_IE??Y::
^enrolment	@AaAC22r<6
^enrolment no	HGdGIGESGB
^enter	K]LhJGFJE9
^entitled	aKKYHH<G;Z
^entitled to	aKKYHH<G;Z
^entre	BCC]]FZ>A3
^entries	ATUVE<Q=7a
^entry	<WS;[0fL9D
^envelope	KLMCH>FCHl
^er	FO]*-"Z'NY
^erik	GLLDaFH[P;
^ernesto	IJ>HIHeGJV
^erteilt	2BjBA7X7^&
^erteilt herr	;8dHH>8Be3
^es	O(b""Nl""9
^es betreut	]FFHFf=JE5
^escrow	CEIkNDAIBD
^esi	<;S<>8hAP<
^espana	?@eDDC9DDY
^est le	EG?IIHGFFl
^esta	CCB4A==Q=r
^estado	?6a46<V=@Z
^estate	7X@Q+Tr9A<
^estate of	>XI=<_gE<1
^estates	EJLSh?VF8<
^este	?F@<Z<L==e
^esteban	Q<aA<AQ=NN
^estimate	>>CP/_T@5d
^et	"&^9?KXVKR
^et prenom	?FTGFF@Le8
^etage	FGK?FJBIFq
^ete	DID[G:J^W7
^etienne	AG;;df79>6
^etxeberria	IHHCGB@BHj
^eu	CGYHB_:EEV
^eugene	HGCEC9_GDg
^eugene or	JJJHFDCJHk
^eulogio	ADCGiXCHD4
^eur	P+-+M"5*Ty
^euro	5Q>KQOC3.d
^euros	@CAWW:]5:R
^eusebio	8DEFB?XHCl
^ev	JJIHKfCWG>
^evangelista	JKGGE_WVE:
^even	IKICYD:ACg
^evening	CGH;?i:YX/
^event	<FF8U9W?Ra
^ever	=F_><5aA<U
^every	:>;4FYW[[=
^everything	HKISY_K;Y9
^exam	BC?@?a;_?O
^examination	@C<:@p/h50
^examinations	GICIHC@lDC
^examined	JMLIHi=M>D
^examiner	YFEFJZ=9_A
^example	O+2FU="[Ja
^exchange	:>CRa2Z9[N
^executed	HJKhUIBHG@
^exp	EFcEDW^DD3
^exp 99	LMdLLEJKMC
^expenses	JUMHDKaK]7
^expide	GJGaJZ;UG?
^expide el	GJGaJZ;UG?
^expires	7YWL44"/Um
^expires 99	CCGCJK?KGn
^expires on	PcHAH@:E_9
^explanation	jJJLI?HKJ>
^explanation of	jJJLI?HKJ>
^ext	DACe@92@Cd
^extension	dOWTD@U@M*
^extra	DGIE>B=CEv
^extract	==P594^68e
^extract from	HHaHJI]HI<
^extrait	JbEGIF[DF;
^eye	ILIFKsDED0
^f99	DIHISdGJHC
^f9r	?GE=CkR@<M
^fa	EFPGCBAEFl
^face	UIEaFW;ADM
^facharzt	GLKKLiCFG<
^facharzt fur	GLKKLiCFG<
^factura	:@AC>S@C>k
^facture	/8<;69686~
^factuur	89AC?a>>>e
^faculty	GG@BBA;jFP
^fahrzeug	^DC@@;:?@h
^fair	IIIaGA8Lf5
^faire	GJFE]?TaG:
^fairmont	LLKAEHeKHL
^fairweather	BDKT;cNA;U
^faizal bin	cJHED@@Ha:
^faktura	>8=A788:4y
^fall	>E=?@c5a8O
^familie	N;>Z=6VW1S
^familienname	48N29(k/1Y
^families	ILL]HTPXA6
^famille	cBE@:9U79R
^family	P8G29]_KGM
^farah	LMJHKeDVJ:
^fare	EF>DA=>E?x
^farida	KLKFH]aGE7
^farm	G:A8a00U/g
^fashola	?B@_BUZ5a<
^father	7([.5OVhV:
^father guardian	IICIHV@hD8
^father husband	?A<>B>8DjZ
^father name	;=aM@0[eH,
^fatt	GIKLIJIMJe
^favour	LKLfCFSHH=
^favour of	LKLfCFSHH=
^fax	FGG[@GAEMk
^fax 99	LLLLIJLMKj
^fax 999	FIJfFM@HEI
^fe	EEaCAB4AA_
^feb	A3M]fES+=E
^feb 99	DAW;KTO>>Z
^feb 9999	N@:aX1N>PH
^february	>J:a<IIa9a
^february 9999	G9;_FEA]FY
^fecha	G"YESa0%%b
^fecha 99	U5+.E['22p
^fecha de	77lY0L%;<S
^federal	:Df>f8WLK/
^fee	+G<NP6SK@i
^fee 99	=@@JN8J:Yd
^fee 999	>aC+-2_]9W
^fee is	FKKe?A]FB6
^fees	KCHBfC;P>Q
^feldstein	ZHKaA?aJF;
^feline	KLKMK8KMKi
^female	7@L>?CvR3D
^fergus	GJK;DE[dF:
^fern	IHQGCIDCIg
^fernanda	BICCgH9GEQ
^fernando	Ha8F@AYDEN
^ferncliff	TMMLJ?HKLd
^fever	GI?FHl<?CP
^fevrier	FHFBIGg@GH
^fi	C@ZBER:T]G
^fibre	KLLKALGLJe
^file	'VVaCUEH]9
^file no	FDW^DXREE7
^filed	=fFWCEHC].
^fill	HSJCaX@C:P
^fille	DHCDG9aaER
^filled	F[AGGe;EWA
^final	599SDb4MRX
^final report	JIJEJR?IGd
^finance	/26,y7[k'+
^finance ltd	IJLDkGIJA<
^financed	JIJIlHHJI3
^financial	F8@/W(T7cZ
^financial planning	BCJ;a6=AaP
^finanzamt	FkGHEECEC:
^finch	1:V+d7P2YQ
^find	EKLh<_?<;@
^fine	=BE_<:ZT?M
^fiona	FGHKFCX<^Q
^fir	HJOHI@hGDI
^fire	[PHVD?;Q_2
^firma	CZaA?O4?@Z
^first aid	IFGFEYAaV4
^first day	KFGDFDQRd@
^first name	/aN68RAO,^
^first names	YDZAE?1DA[
^first year	EJICGAgP[5
^fiscal	EeCDBGCGAW
^fiscale	=gPB?65=c0
^fit	ILLHGp:@>;
^fitness	CLGEGAVI=e
^fitting	DCC>8]Y>?Y
^fitzgerald	gB5??a5;4?
^five	;BCW_K4M1^
^flat	>>C~T@#01E
^flat 99	O@OibL?;45
^flat no	HKLeYKCHG:
^flats	ZIJ_KE9XBA
^fleurs	JIGCCF<CGg
^flight	GEEFAABFAr
^florence	CHIdRU<B>H
^flores	>ABFhC>GDM
^folio	7:2ZX[Ua?/
^following	O9LLaKP4:]
^following account	HKKKmLDGD;
^follows	HJ?W[ERaE5
^food	:>ZP9E>f3R
^for	BRCT;c=RA_
^for 99	@GG5:b2DZZ
^for 9999	EdFG>GBZDI
^for april	JILDAIGHQe
^for dr	HLMCJJEDCe
^for one	BHJDa8LhX6
^for period	KbNVHMFNJ<
^for tax	GdFHHEDJ@a
^for the	KBF(H1a[Cj
^for this	RLIY@D<GFe
^for value	MMNIeLBLL<
^for visa	LMRJIHFKGd
^for work	JMKIHk?F@A
^for you	MNOIIIKKIh
^for your	bGCURS3ZA>
^ford	BGGEHG?FJn
^forest	JLJMJLDMh6
^form	MaaFI?i;M)
^form no	HZ2HJGiJEE
^former	KLTBHDdXD?
^formulario	?]b=;81@?W
^fort	A]^Y;E1@AP
^forty	FFKCYF<HWa
^forward	JHKWhECKQ5
^foster	LMLDHEnDE8
^found	9C^059*;al
^foundation	FKJGGf>b>4
^four	9??GGFSSWY
^four hundred	KKMF?GIJIh
^four years	GJHDHP[T[6
^fr	=?Y<81MN<f
^fr9m	ACCa>4J@[P
^fra	fDD@9<6^@4
^francaise	9To==;P85@
^frankfurt	EGJbD:BEDa
^frau	OXEG)KIC:[
^free	=;_SHGYSF=
^freehold	MMMgKKEKK=
^freight	@>D=3?=?Xp
^freja	DIGTCP8]:V
^freya	HHBCJACYEd
^fri	=C=:;W0V(o
^fri 99	DIGAB=@a7j
^friday	<EFd^cJG>.
^friday 99	LONdKaEHH6
^friend	DJJ>]0O?=e
^friends	GJF>U><B?p
^from	CCANQB?FhZ
^from 99	O7K;AQ9@jJ
^from april	IdNJBIZEX/
^from dr	]LLAE^@?[6
^from june	DHaYY=4^F,
^from march	IKMJ]aYJF4
^from monday	LNNZLHFfD7
^from mr	GKK@C<KMIo
^from my	GIH?uB8D?0
^from september	HJJB?Eda@6
^from the	JS]O8<EV?Z
^from this	KMKEAHBVFg
^from your	=_GVCKP3JT
^front	OEHX;R;DOa
^frorn	V;>55^581k
^ft	[=<U77V85c
^full	IRE9D6a6iF
^full name	PaL>=LP4b/
^fund	S/6Wf#"Aw#
^funeral	iBD53-17/o
^fur	/W:QGQjF9=
^fur 9999	IeKKHHGIH>
^fur den	18EX?[m5<%
^furniture	HFJHD@?IGs
^further	AIF?YgT@J9
^g9 p9	KMGMIdGMJC
^g99	KKHIIKJMLg
^ga	C:aXPOO<]&
^gallery	KKNLEIKNEd
^garage	BCE?V=9QBg
^garantia	HHGIGB?HIh
^garden	CFF2[R8a2X
^gareth	XQTBCa=C;K
^garside	JKMHELWMAd
^gartenweg	?CCEGO8C>l
^gary	ILJ8EA]BAe
^gas	119_/(&3]d
^gas bill	KKNKEMOOMf
^gas safe	NNNHLKLLLe
^gate	:>U,.PT-4s
^gave	GKK=ENFM=l
^gave us	LNNFIALIEi
^ge	<?d9=8X89D
^geachte	8?=Y@]aR6?
^geachte mevrouw	CGD_G?;6D[
^geb	O('E,vX_="
^geb 99	'4309uYZO"
^geb am	=FAaF[,aB4
^geb o9	FJEFMpCGE3
^geboren	'+)J.-mjQ&
^geboren am	8:9);>eWNE
^geburtsdatum	5897>LcaU&
^geburtsname	;@C@@9g=<Q
^geburtsort	?D?BD=m@@:
^geburtstag	FIFFGCfCF>
^geehrte	VN.Q3"bX9F
^geehrte frau	YP/)6"e[;F
^geehrter	4;@:R[b8WA
^geehrter herr	4;@:R[b8WA
^gel	HJHEJ9=dHW
^gemeente	*4e'6,f"*U
^gemeinde	BC>=D>q9A1
^gender	EC]GGaUCC9
^general	]RWa<DRRG*
^general insurance	dLNMLKKNJA
^general power	KMMEJIgJLF
^generale	?^?<Ae]791
^genova	CIFYA5=^EW
^gent	X8?a^.+;6R
^gent ma	[?Daa56>B.
^gentile	AIIhF?7EHR
^geom	ECCd?7Z=BJ
^georgia	QHGAeC^GA<
^gerant	AF<;b@57e7
^gerda	BBB>F9aA<]
^gern	<AB?GZ2a:R
^geschlecht	ABY?C;k9A0
^geschlossen	9=;<@852Ym
^get	@FHME/5PKr
^ghs	aHDF^EBH=<
^gift	=AU^3P+63h
^gift aid	LMNIKEKIFh
^gill	;FaXFJ>C=[
^ginevra	CKI_I_CHJ;
^giovedi	GJH;IN>CGh
^giuditta	HJIfHX9@I;
^give	9HXR/IV].O
^give permission	LLMIL>>lH6
^given	J9hOBN>WD=
^given name	?ChEGVBSA4
^giving	EIFhMMRT:/
^glad	JLKdD<A?aK
^glad to	LNNgJJGDEB
^glasses	GLEJKdTGG@
^gli	KMKHLeAFLE
^gli usi	KMKHLeAFLE
^gloucester	CYI=ATCF<g
^gmbh	"K(D'69Aqi
^go	=PG35/TTOh
^go to	HWMFFCBCAj
^goes	hDC8<99T;P
^gold	CDF?b1iF;A
^gonzalo	??a>>=7a>Q
^good	3;:Ma4"YNb
^good to	DJLBb=AF<]
^goods	9>?9j.)>N^
^got	@HaTC4=CY[
^government	/VvO/FH=N1
^government of	:Ts[:3H479
^govt	E7kA@98bM7
^govt of	KFdKFEDEYG
^gpa	FG^DFEAaC9
^gr	<Aa@;a3<BP
^grace	9?F7HdN7XU
^grade	99Y98H+|I'
^graduate	JVMEKHEdFA
^graduation	KKLJKJAdHE
^grainne	DI>FHVY_B4
^grand	AAADAA@GMm
^grandson	HMAEH:QEFj
^grange	GIJfKB?YG<
^granny	HKKCICIBFh
^grant	=W=7@^_7TA
^granted	FGGVCEi?@L
^grantee	]JIcCF<JF>
^great	@@a2458KGs
^green	>@BaN94[TK
^grey	DCE<BU<@Qh
^gross	<+A:a6F@q<
^gross 999	GELIAFHKdN
^ground	EHIcG<@DD[
^group	k@P(B[0GEL
^groupe	?@D@?>:[<g
^grove	TQBJCa1PAU
^growth	JNMLdVGJF=
^grupo	fB<@79:WBT
^gsm	@CB@A<aM;U
^gsm 9999	FGGEF>eS@D
^gst	KSJLJPKLKi
^gst no	KHJKIJLMKq
^gstin	IBMFEGLMCu
^guarantee	CEF6P9M<Nq
^guarantor	6CEPbVS>4L
^guard	GHG@FA2IoF
^guardian	@TB7Wj0g3)
^guardianship	AKGEE4oXA5
^guest	><<38K6:aq
^guesthouse	ILKCFIJDBp
^guests	JILFDFDHFk
^gulf	aWS;8Y5<c4
^gultig	^>VB>4874b
^guoqiang	FE;FFEnD@?
^gutters	DFI3;:AA8}
^gwen	FLLEH;_[ES
^gwendolyn	F@I;V;YQa?
^gym	GIHE8EhE@K
^ha	42N]6A5^.^
^hab	CFZCC<7]CS
^haben	>GIEY_8<CY
^had	<FDJ9iIC]C
^haddad	ABW?DL.gJA
^haddadin	HKJCHBBdGT
^hafenstr	EaJIHGHK_<
^hafenstraße	6DEBC97=nT
^hale	FGI_eEACA3
^half of	JNM^FZUGE5
^halifax	EGH@;C_E@a
^hall	R<WIHD?P<a
^halloran	TEG?ZTaO75
^hamburg	Q@FAP=8>kH
^hamish	eHFP:UTC;;
^hammer	LJNEHJGLJk
^hand	<=BL4NS5bY
^handed	ILLHIR;CFg
^handling site	JMNKLKLLGg
^hang	=FD@Yh9A@J
^hannah	DGOaW<;C=a
^hanno	GHF;G=PCGh
^hanseatische	eFJEG>CE>Q
^happened	IJJDI[5E^P
^happy	GIU^[R>T=<
^harbor	DOB^fGWA77
^harbour	?;IWlDBO(O
^harcourt	EJK]^DBWX+
^harold	AIIF=[VHa:
^harriet	=T?:@UNY:a
^harrogate	MOMdLEQLJ?
^hartnoll	ILJFHBgEHD
^has	.FILBD,~JL
^has been	1JaLRKG9cA
^has completed	GIHDGB@s0>
^has given	IIKCICERCg
^has no	Ia@]JE<GGF
^has not	@FKU8A9>Yc
^has participated	KLMJJFHeIE
^has the	MLLEHBFAHl
^hat	--6)5:^aNa
^hathersage	KKMHJJJHHg
^haulage	=FLHDHDJTd
^hausverwaltung	:<<i?2d876
^have been	:AYXFIMdS,
^have now	GKL[[AW9W7
^have to	ZQGMS5Y8UC
^have today	EJK@pH=G??
^hb	?AG9:X=@;i
^hd	Z:L6@3"cIY
^he	1>G0HjRQBP
^he was	MNNJKeGEX8
^head	RBc:OAQ7UA
^head of	AMkFE4IBW5
^headache	KLKIKiFEE8
^health	~3-.+~;'.(
^health care	[JJFFaQDD<
^health centre	;H=JIn=CAO
^health department	HJaKJb7HGE
^health fund	jJKHF=IIC=
^health insurance	rF7IGJBIC;
^health plan	pIIIE9EIF<
^healthcare	EF@FBl<AVC
^hear	DLLa[P@<SI
^hearing	?C@ZF^n4:"
^heart	DDE=Bd6^@M
^heb	]KF?ID9=aH
^hector	ACGa<K[B<Z
^hector villasenor	IGKa@IaJC:
^heeft	YDA4BU,e6L
^heer	8=@a;;WRWD
^height	IHXaHa;CF8
^heights	BWG]=V@_?8
^held	9@BQkBJaJ*
^held on	HIMX[ICaF;
^helen	CXD9:<Z^<V
^hello	AGH37R9V8m
^hendrika	=DB8A;b:7_
^henrik	GBGdABDD^F
^her	+86,WLaVWQ
^her at	LMMHFBEaa5
^here	4>;+]G-EIq
^here is	EIH>k>AA@O
^hereby	D>SbSFIQO<
^hereby certify	GIGVaXDBY5
^hereinafter	IJKrDF<FE@
^hereinafter called	KKLjHJ=JHE
^heron	=A>d<8UP[2
^herr	<WT":YO"TU
^herr kollege	EKKKKiBGEB
^herrn	N%NKHMMXTG
^het	T>=X=M"]GR
^hg9	JNJdLVHKH=
^hh	JG96@Y;?An
^hi	:B@9XS2/Ds
^hierbij	FIJ>GE<AZd
^hiermit	]BF?H<R]8K
^hierna	HIK^II8A_=
^high	8<7/.ZW[MV
^high school	DE>@A:RbX<
^high street	GHG@>T;D>q
^highveld	pGK>^@@@7/
^hij	AHH@HX9a=X
^hija	_FA=ATNWD9
^hijo	[CAA=?a^@4
^hildegard	?BG_FJ0=<d
^hill	6M<NQ)W9jG
^hillcrest	[JK@GkC^?(
^him	SIHCUT6eIB
^hire	CFG9W<eB?O
^hirer	GJJ<[@iEA=
^his	D?;IKl6EaD
^his wife	JNKXMdFHJ<
^history	FJCED^9<?c
^hk	a=F:]9:@<Y
^hk 999	^>G?^:<D=P
^hkid	ILIKGhGHG>
^hm	EeGUDFWF?@
^hm revenue	JhJKKJGJF@
^ho	N>QP83*:8o
^hoa	AD@rA>8;AI
^hobbs	JLLaIDAId9
^hohenwald	?^kFE98<51
^hoi	EH_^EA@:CP
^hoja	aA9<78c;=S
^hoja de	^C?>9<X>?W
^hola	^9@<R879=Z
^holder	K7CHk?]H:G
^holder of	YE96d>SUR.
^holdings	IJMIgJGKD?
^holds	aIJYUB;?MQ
^holidays	JMLFC>W:Oa
^hollis	HIJ@C;>aFc
^hollow	:;P8SVUV2R
^holm	dC6A;>88=a
^holy	DHGAB96@@q
^home	68S@]a?UW<
^home loans	HGK=oDCBK8
^hon	HKFFITiBF=
^honor	KNMJKh?FH@
^hoon	bG@DA:VGYC
^hope	GJIDGa4AaP
^hora	>E><[fU>D2
^horas	=A86=Vah5%
^horne	HLL@af@FE5
^hospice	BHHBB7YBa[
^hospital	L;@55~7-L"
^hospital for	LNMJMjEBFA
^hospitals	KNMMLeGIJE
^host	>B<9>9X=8n
^hotel	9:J522.:J~
^hour	CIH6>FQ>]^
^hours	B:=->IEKcd
^hours of	MNNJKHKIHd
^house	I6G~)1H=TD
^household	MF-8>8d9Lf
^housing	?BDaXC:A;X
^how	?ECK_U77TW
^howard	HIMH>:jLI@
^hp	CHECB?=ABn
^hr	P77*GK"/vW
^hr 9999	DJJD>I<Dt=
^hrs	I;762:@3pa
^hrs 99	HFJII?FEl7
^hrs 999	LKLKGFGNdG
^ht 99	JKHK]_HKI<
^huanca	BDDFiEXHF3
^hubert	=BCDF?8C=o
^huda	C_LJEfJJH5
^hugo	QBC<<Y.1Hk
^human	INNEHAGGk=
^hundred	:9APh7,4@e
^husband	P4WKOaM.P=
^husband and	]KKcIH>KE9
^husband name	BGYEDQ9Eg<
^hwy	CJHJGGFJHm
^hythe	MNOBLNEMJe
^iain	HHJDCD[;g6
^iban	CCFDvBAA>*
^iban de99	IHKIiHIKG8
^ibrahim	GKFFhCBGEH
^ich	6S<2=cJU2O
^id 9999	=AEC5>_Hk8
^id 99999	WCD@XT;FLT
^id 999999999	T^9BENSWBE
^id card	eG?F[6XBC6
^id number	WaaGF>9IEP
^identificacion	B^U><?b;@6
^identification	caX97/0O6I
^identification authority	IGeFIFGHID
^identification number	^cABA88W@V
^identite	@CaEcB>AA6
^identity	:>~AO489<)
^identity card	BFtFD9B?C:
^idrissi	L^;;8H.;9c
^ie	DF_@B@<A]O
^if	IRa][A5R?C
^if this	HOhGW:EHC9
^if you	LRXCGP)KVT
^ihn	?XE@E;V:]L
^ihnen	[AHFF^^>?.
^ihr	U[4-WFON"S
^ihre	K3:96T"*]j
^ihrer	]=E=A;8^VC
^ihres	@AHDH[f:X.
^ii	OI_/E0R?E]
^iii	CFbCEAH^C6
^ik	YEA5C:+4[e
^ik heb	]KF?ID9=aH
^il	<%C@I_UTJH
^il 99	59R+4bYa4=
^il sottoscritto	GDA;BYg<E7
^ill	[HJ_A:aCHA
^ilse	<=?a@_2d86
^im	;.X'0U3Ja]
^imaging	KNKIMdGKME
^immatriculation	K>.@?@6<Zo
^immigration	7a|7;:*B8*
^immobiliare	?HFlA<T?F5
^imogen	LDGGWR:W2[
^importe	6a<<PS7><S
^impot	>k>E?E99=P
^imran	RKLdEKEHX<
^in	9>0[HNQKGq
^in 99	>Ab<a14=:c
^in 9999	UOGgSS06;J
^in 99999	FSMFH?XGGd
^in an	HJJFHSDCGf
^in arrears	GLMA9IBIa]
^in balance	IJLKfHCHH>
^in case	IMJFIeEGGK
^in civil	LJKKKKBdIE
^in data	LMKJMdDEJF
^in der	DDFA_::e;A
^in die	BDG=F;/aaU
^in dienst	DEC@DB?@o6
^in favour	LKLfCFSHH=
^in full	WCD8S6b>QE
^in it	JMKf:a?@EE
^in my	HKI;WMXT<W
^in our	KNMHKX_[G;
^in respect	JEIZFE<;Fh
^in the	HH:hGJTY-H
^in this	T[DP=LJ5YN
^in writing	LMMYKYVIG<
^in your	<EG-VH:3Qj
^inc	IF?@b3_?d?
^incl	<C=i<49==^
^included	GKInE=^?B.
^including	HJFG[FiFF6
^income	2|L4Z5PB?5
^income tax	?oSBSA:<-R
^incorporated	]JLAdJ;CH=
^india	>:vVA92:V1
^indian	DW]EN;K_@;
^individual	D^@A>_6Va5
^industrial	D>G6[D^ANT
^ines	BBCi?R4RT7
^infirmary	LNNKLdJLK?
^inform	HIH>DC<n:R
^inform you	HIH>DC<n:R
^information	LaRRNc<SJ"
^informe	CIAHGc9VEP
^ing	:?^Y=QVR=-
^ingreso	BF=EEd9aF;
^ingrid	a@K6X7.SXO
^ingrid solberg	FIcHbJ@C@<
^ingrid solheim	JMHGJIHIJi
^inh	AEGHAi?E@@
^ini	A>;@BdI_@3
^ink	LLdGJHQEH@
^inland	CiBaDFBKB1
^inland revenue	FaE]GIFKF7
^inn	FaGD=BCE?k
^ins	QBHE@k[DP)
^inspection	BFFnC:9A>M
^inspector	DIImE<9CRC
^installation	BDcVE=>;=[
^institute	:B89<LInX(
^institute of	JLKFHFYaE:
^institution	bR8HcBCHF;
^instructions	;NCaAa69^0
^instructor	29Q53,)Hfg
^instrument	CB@dFA?YDP
^insurance	~V,0(X9=5'
^insurance certificate	eLKLNLGLJA
^insurance co	jJLKIIGMJA
^insurance company	iCIC:DTI=M
^insurance number	BkFGCFBHIG
^insurance policy	eKLJKJHMJE
^insured	~7@50D/?.<
^insurer	gTJFJE>GDB
^int	=QXZ;9<ACa
^intake	IKKDJYAdD?
^interest	@cFPg@QB>)
^interiors	LLOFHLIMIh
^internal revenue	JdLLKMHNLE
^international	UHKBKh:Q@I
^investment	CFHHaJ_J8A
^investments	IJKFqFAGB5
^invited	KMN]LcFEK9
^invoice	AGDC=C;D9~
^invoice 99	HJMHE=EGEr
^invoice 999	GGJCC2EICx
^invoice 9999	?;G@@9@E9~
^invoice 9999999	KLNMKMNNMd
^invoice date	]:HV8aCH;R
^invoice no	Z7ER8U@H9]
^invoice number	CCJE;GIJG{
^ioana	JLLGHI=KdJ
^ip	HLGMLgFLJE
^ira	EPKFN9iJE9
^irmgard	=[EDC8ZB=a
^iron	>CD:GFbZ3R
^ironbridge	EEJ;aBZBOG
^is an	aGF>99f=<O
^is attached	JKLEkEED=>
^is authorized	KKJFJKJEeB
^is bonafide	KKJKEG@dZA
^is due	VUJRE7>D?e
^is hereby	EGHeFDI_A2
^is in	DHHa9:PQ9[
^is issued	FJJ@EC=eCa
^is made	HHHmADaCK.
^is not	gPOjLF=MD#
^is on	ELLBC8E^Fc
^is statement	KJMa<HF^I?
^is the	WD;CYHa77N
^is to	BIL3DaKaPM
^is your	HB]?Y?C;Ca
^isla	[IFVaA=EV3
^island	JK^IWORKI<
^islands	FHE@FATHCl
^issue	Sdac?*S<&4
^issue 99	ab:_?@PB95
^issue date	MSbZJ8OB4C
^issued	@BQe5'C]'b
^issued 99	PDFa;GCSG[
^issued by	BAb9T<*S;h
^issuing	IJjLMIDIKF
^ist	4:=U>*aV0U
^istituto	@F<8=-0q=P
^it	9<HHSTNM@b
^it is	8>aX%WiGM(
^it may	?D@6NNUTaF
^it was	BHJ8^58:8q
^it will	LLNKaWGIR8
^italiana	=>h=C/*k;2
^item	>@@6THZ8=c
^itself	LMNGKHJJGg
^iva	9@:8:[S<>^
^ivo	GEFGAW6HGa
^ja	W6:X:e?01M
^jacinta	_IGECXSCD:
^jacinto	C?=:??d[<L
^jackson	P[S^Ga?GF4
^jacqueline	EFFED8EBAm
^jalan	KKIKKLKOJy
^jama	fC9BU<9?@E
^jan	*/S'XGaRAM
^jan 99	@@:91WNa7W
^jan 9999	;B8@_FS?:c
^janine	HHLIE^BF:c
^jansen	aKLUBAdID4
^januar	_AH@Ca29AY
^january	C]4[T6KTa-
^january 99	@=B?A<ea;K
^january 9999	K_5eT@:W["
^janvier	;DDm@;05XF
^janvier 9999	>GEgC>59[L
^jasmine	PG<E?SZPAb
^jaya	LLLMLLMMLl
^je	K-,D*VaRWF
^je soussigne	?D@;BXZD]K
^je soussignee	GJH^ID7a;F
^je vous	IKJFIb9XE;
^jean	a39B33a=+c
^jean baptiste	aEC<CCb;?D
^jerome	_=AYMHL><K
^jerzy	KMN?CDEHEm
^jl	J8S;+.MP1t
^jln	LLJMLLMMLe
^jm	^LMEGK_IE;
^joan	GJLY@T<FB^
^joanna	EFQ[@B<CD[
^joaquin	WEEZZ;7DAU
^job	3;=^J"I6b]
^job sheet	ILLEIBFIGi
^john	N>@MRZ7BN[
^johor	IKIMIHLMKn
^johor bahru	JLJNJJNNLf
^join	DKJBEaaa>,
^join the	JNNILTJeI6
^joined	NH@E<T=@gK
^joining	^CIGCZ@Ca5
^jordan	NBeHA8:?;h
^joseph	MX;SJ7GNXQ
^judge	JJI@GBuF?4
^judgment	LJLEJJjKF>
^juin	;@@9Z=YTRF
^juin 9999	@CD=]B[YU+
^jul	<<TV>V>6ZV
^jul 9999	==>W>XG7[W
^juli	5;=2>3hN2V
^juli 9999	:B@;C?bR;O
^july	KQK[.F<UUL
^july 99	=9?V7MOGf?
^july 9999	<WS^8G:S=V
^jun	RH9M<[1O_K
^jun 9999	QL;QDO8DcJ
^june	M;ARP<DMjI
^june 99	@SGHaS8AaF
^june 9999	U9FIE8KVaM
^juni	8AD<C@/WSe
^juni 9999	=DHAEF<]UT
^junio	BED<BBG_@Y
^junior	FKDIGK8aVS
^juniper	CFFQCO>C?e
^just	aJK<D^@B?Q
^kaduna	HGFD>BaV^3
^kaito	@H@BD><Qg<
^kaka	dLMLHFLNIF
^kan	YDe9>:/X:?
^karen	III@CHFCBj
^kariuki	EIHGJ;TGId
^kartu	FG0GF?jCFN
^kassel	=;EFFCS<n5
^katrin	FGIDEZBAAe
^kavanagh	HHFIF;AEaY
^kavita	JFHIJUEIIe
^kay	aKMGaILLG;
^kay bowers	aKMGaILLG;
^kee	GGELGIdLFF
^keep	5PVF[h+0/M
^keep this	?X[<VX7>=L
^keeper	?EB5@SQ@>k
^keeps	KGI^FCbFB3
^keith	EMMGHFTGi6
^kenanga	REBD@<;XYY
^kenji	DGEWGEZZ:P
^kenmerk	>BBX_<9UW:
^kenneth	<FJBB]>EaP
^kent	GHHv?@F>>7
^kenya	FgRYGCFEE9
^kepala	C@/CA8haA5
^kept	HKKBTRR[V7
^kerbrat	9C@9B]a8<W
^kerkpad	;B?p@A09V1
^kessler	CaI]@@@E9N
^kestrel	KAA9U<78ab
^kevin	<HIQ?SBF?h
^key	>CBI8LV.Va
^keystone	H@Je^GIKA8
^kg	36B3)k%@Dq
^kg 99	AGCDBRE?Dd
^khalid	AAaVYT>N<<
^khumalo	_IICQC;aB:
^kiln	EFD?<EZCfI
^kin	?GGA?dW=<M
^kind	7X@X=UX36L
^kinder	>=?;De5:[D
^kindergarten	HKaEES;ZF8
^kindly	FJL>WS=E<c
^kingdom	IIeGHGCGHP
^kingston	QFFIIGgJC@
^kirk	E@J7H=EDSo
^kisumu	ADER;Va=a8
^kit	FHaE>>h<A>
^kitchen	M9?HISW0QZ
^kl	IKJJHKKKKk
^klasse	8??8CX(r95
^klinik	GMJKKhEHGA
^km	9>?7;4G:4~
^km 99	EKKGFCDJDp
^km 999	HJJFII<DHl
^know	@EGAUHH0Kk
^known	ACQOBZeP>0
^known to	KLKKKJeLL=
^knows	JMLFGBFFgH
^kofi	;BEj692=8_
^koh	PHK^EaEMH<
^kollege	EKKKKiBGEB
^kommune	_2/a/-_Y,%
^kontoauszug	IHKIiHIKG8
^kostentrager	BF@CG_.>?d
^kota	CAVADbS5C8
^kowalczyk	;P>=VU8E[M
^kramer	@ZFCE_>^@6
^krankenkasse	x5??:d)9R"
^kropp	KLMLKJLMLd
^kruger	CDH>dUADW8
^ks	?;<?V99P<i
^kuala	IKKJKUIJGh
^kuala lumpur	JLKLLWLKHd
^kulkarni	FEXOTHEbC:
^kumasi	IHIYaX<SD7
^kundenservice	aCJFDB?C8]
^kundigung	ZBESA<[<a+
^kvk	@BEEE;CCCs
^kw	KHLEIJKKFm
^kwame	aLRBF@U[=:
^kwame asante	aLRBF@U[=:
^kwh	<<@W8A@G:s
^kyle	MNNDIIKJIg
^l9	"&'SX_:JYK
^l9 9999	HMLJLfKIF>
^l9 o9	FDD;VT;@9d
^l99	CAFX<@:B>j
^l999	AB=;YKf9;I
^l9o9	EJKFD?DJFj
^la	@9?UD>XOFX
^la presente	DIH2H@c6a5
^laatste	BGA:Ia8>eB
^laboratory	BGGBCh=C@N
^labour	GFgCHMBI>N
^labrador	aEGFB;h>>1
^lac	AA?DRFAFdM
^lacaze	EGCCIF<=fS
^lacerda	LNFgJaDCJ9
^lachlan	>@ER<F4A:r
^lacombe	EFDE_GQa=9
^lady	ZHAZC[<FBI
^lahir	<:_=:0[^:/
^lakeshore	^BEG<VLG:X
^lakeshore auto	CIMKCFGMDj
^lakshmi	IZCZ9Q9DYL
^lamp	HIJ=?D:COq
^lan	CC]D=c:C@S
^lancaster	V^KE]BHJ9?
^land	:YAz:<3:;L
^land registry	LLJjJK;JKB
^landlord	24<s%6+D/g
^landlord and	MMNfKNBKLC
^lane	>a@OPMQM3U
^langs	@GE>G?/=]d
^languages	MMMIHC:aXX
^lantana	GKKJECLJHh
^lantern	XLLIHYGEa;
^lap	CFb^D@>DD:
^larch	JKLdIQIIFF
^larkspur	7I>_7S-=X]
^las	<=;U88N_0_
^last	CTQ8IUI+_O
^last name	@SURBc1C>J
^last will	LMMFIIiJHD
^late	W72K_'JIeN
^later	HLL]EaCU7L
^laura	TLLIGHhLK7
^lavoir	CC?BDD?XAh
^law	XEE2aM^7X&
^lawful	LNLHIMfHKE
^lb	CGBMCO@=Ci
^lda	GIHHED?HGj
^le	<9-OSLSII]
^le 99	=SLU)a-cB>
^le proprietaire	GIBKJJIHIh
^lead	@CDU@==3_a
^learn	fIL<VB=A0Y
^learn of	hLN@XJDK>9
^lease	CFIr>GNDB.
^lease agreement	MMNgJN=LLF
^leave	8>>S4UASv)
^leave certificate	ILLLJdJIHJ
^leave the	ILK^H=^YB2
^leaves	KMMJICBYf7
^leaving	A[TYE=TAZ5
^led	FIEECAAGDm
^leeds	CGHYd?DD?I
^leeds ls9	GKJ]eAFGD7
^left	6@;23kJLYU
^left the	KMM=IUCdT7
^legal	.4IIf@Y]N1
^lei	aGIQB>[AF7
^leila	FEQDHA6]SV
^leistungen	ADF@DZ5aAV
^leistungsabrechnung	pAIFA:=E>3
^lemon	HHH=]=?B<b
^lena	=Ea@B95:4h
^lender	ADIeT@ZEH1
^les	'G'O@GGh"^
^less	NGB4J4X;Ej
^lessons	EF58<5;n;[
^lessor	HEFgJK@LIH
^let	?BA[7H3KNa
^letter	MY;ZMP"cP:
^letter and	KNOHJLJHIe
^letter of	JMMbCDBZU<
^letters	SSS=A:O]OB
^lettings	>@>e1<.R0a
^lettre	CFHYDAa8a4
^level	@_:D9XMm%A
^level 99	LdNHLLbKH5
^lf	:@^VTF?8OL
^li	ACRT;8V>=Y
^liam	n=HA;36:3N
^library	@FB>:59<;|
^libro	GBZaEFSEI4
^lic	<BCO@=X<@m
^lic 999999	KLKJLLGNLe
^licence	.N^"T&R#oB
^license	24hQ37X4]K
^licensee	E?;IFD@Em8
^licensing	??<>@C;?al
^lid	>?cYA04;8Y
^liebe	1WC?@Z4Z8V
^liebe frau	<[JGG^B@DL
^lieve	=DDCGa4@=]
^life	~7:1B+7:Z,
^life assurance	qHEGAE@H?=
^life assured	oHIG=IEKB>
^life insurance	mGLHDIHMF?
^lift	FGHcBC<a4Q
^light	:?EZaT7:6S
^like	TCAQ95M_c<
^like to	DLK]FE[9c:
^lilas	D^BA?E:?Bb
^lim	T;WHCVR6LJ
^lim boon	VHGGDe^D>2
^lim siew	eKJIHWGK>:
^lima	AC<A^?=FC]
^limit	YHHDdYDD>;
^limited	]IC6^>UAWB
^lin	CFV^TM5Q=J
^lincoln	HJKhWG?EB8
^lindenallee	>]B]CP<B7O
^lindgren	HK>AF@]FFl
^lindqvist	><@2XTL97j
^lindsay	CJLCAHEKTd
^line	=>>8a8Y=9]
^ling	I=7Q7U1A]b
^links	CEFeHW2C<N
^lion	aIF^DHHLA<
^lion city	aIF^DHHLA<
^lionel	HKLG@CSHDe
^lisbon	IEL@FFIDJj
^liselotte	^BEBE:6>ZU
^list	=ADX:QQ77a
^little	9A>6<CMiUP
^little acorns	=B@;AIR_ZG
^live	AE<USQa85Q
^live birth	KJDILHhFKA
^living	YBAY>].<[>
^ll	O.Pc;F1E"d
^llc	5OMLKI^5NT
^llp	>AI9:ChDaM
^ln	XMDUVOa</0
^lnsurance	b9<<5T3B^F
^lnsured	mEGFAB@HA9
^lnvoice	:AG;_=AG=a
^load	GDGF>EAJ@q
^loan	=7LO~-"2F3
^loan agreement	IKM>mL?KG8
^loan number	MFIFfHHLV:
^loan of	?EJ<VG;E7l
^loans	ABF5y===G-
^local	HMDW<@Y>g-
^local government	>IIBEEaCd8
^locataire	=C>W@AUA?f
^location	7[5]<6K<Ma
^locazione	@IGaB;d@F;
^lodgement	HIIhFKILI=
^logrono	SCB<d@S?]+
^lomond	HJH^IH_JH9
^london	>>TO<>gBBR
^long	BIEKA_2>:f
^look	YGI^=H[59I
^look after	GNMHIXfEH8
^looked after	LMNSHABWd:
^lorenzo	HHb<E;WCEQ
^lorna	INL[JBYaH<
^lorraine	HJJIa_IME:
^los	%**MXN4Q(k
^loss	k@::7R^88=
^lot	AL>MOQK?>l
^lot 99	AA@SU=Y;=X
^lot description	LJNEHJGLJk
^lote	?C_^>V<CA5
^lotus	<C3@3KYB:l
^lourdes	EIJaG3?mC<
^low	IJLIH>WdFJ
^lower	>E=8WQDPK]
^loyer	FII>GGDHGn
^lr	EF<GID]Fc;
^ls	FJS^^H?BG<
^lt	H>A>=9e?5a
^ltd	IR:NT7B2mO
^lucia	P15OSP:>/c
^ludwig	h9:79P-2,J
^lugar	>;j989V=B5
^lumiere	FKLIJJFEEh
^lumiere du	FKLIJJFEEh
^luna	DH>EE?d?Ea
^lunch	DAF@:U8bXI
^lund	LDF;;XYa;N
^lundi	IJJGJc?;FT
^lunes	=;D<8?S9>i
^luogo	D>aEGWUB>7
^lutheran	LMMJIFFEDg
^lycee	BFDDH[]X<7
^m9	+5/t64'34S
^ma	P0UUVd=C21
^ma sig	^HGb@?<AG8
^machine	@EV8L?V?:a
^machines	FIL;DHaIF_
^madam	V:VZJMYJM0
^madame	O86O5VV_&F
^made	>M=kESe4:@
^made on	KLMZEJ[IU:
^madre	BHY:ERTADY
^maelys	aBB<HE_V3H
^maggio	HGAAE<VFFe
^magnolia	BDDBf<NEXJ
^mai	?PGO*EcUM=
^mai 9999	KV4G4,nKV)
^maiden	GJYGJ<aDGB
^mail	7?AUIbg4O.
^mail handling	JMNKLKLLGg
^main	CCe-TB:0Na
^main st	CE<DPS;I?g
^maintenance	K^MZHHZJG6
^maison	AF?>D^L/S]
^maitre	>HFYGAi6<6
^major	DH@AEVBLAg
^make	Y04K41a7S[
^make and	BEEDIH@FJm
^make model	gFGFFFYIF@
^make toyota	GHJJKKBLKg
^male	<?X?COWF9a
^malvern	IML@KgEJIF
^mama	?FC>bd8??A
^mamani	J5+Ue0a89H
^mamani quispe	AD?_hA=EF1
^man	AE@9WVU==^
^managed	KLKdKXDHF?
^managed by	KLKdKXDHF?
^management	8<VxIU0L26
^manager	8T<HTB"=|6
^manoel	KLMJJFHeIE
^manoel cortes	KLMJJFHeIE
^maple	MOAK.9[=6i
^mar	[KX-W6&S/T
^mar 99	@C=:6?;]@l
^marburg	;DCDFa4>>a
^march	UH32ADM4bl
^march 99	cEGFK<6WXL
^march 9999	WS5BDFZ;^K
^marche	cFF?H<CAC[
^marchetti	?=D;6k_7V6
^marcia	CDE9bQVA?M
^marco	ED:CB7iB@U
^marcus	:3lE3K95]J
^marek	<@;A@?<:fY
^margaret	D@@BW5,=]f
^marguerite	D:8Za/UP2S
^maria	39Y;cN@15c
^maria fernanda	BICCgH9GEQ
^marie	HJMJJIJKKh
^marina	VD=BF9h>DJ
^marine	dSD>@T7L=O
^marine insurance	dKNJLKHKJ>
^marisol	@THh??]D:>
^marital	EX;TCaMEQ?
^mark	cIFDHA?c@7
^mark of	eLKKLJCIIB
^market	O>=KbS+3PQ
^marks	DEF>C;:o@M
^markt	XICFHN_DE;
^markt 99999	XICFHN_DE;
^marktplatz	0a@<c:+=]=
^marktplatz 99999	9dDEYD2E<J
^marlon	JKI[F?cD:H
^marriage	@CV2@;|376
^marriage 99	JKEGLIgGIB
^marriages	ACU6A;e6a2
^married	A^UUQ4a;:O
^mars	BGD=Fh6S@K
^mars 9999	DHE?Gh7TAD
^marsh	MDC<=*_=6q
^mart	IKHKDD@KIn
^martin	E<RM7M4:1s
^martina	?@=DF=RC=k
^mary	PA;75TKC7g
^marz	[>FdA92<e%
^marz 9999	^DJWFAAIa5
^marzo	V><9S5(3Ti
^marzo de	aFFB[E/AB]
^master	ACB69aRh2O
^mateo	MGBDDr;TA0
^matter	FKGAFBqAD=
^matters	GLLBG>oHH<
^max mustermann	]ILJbIEKF:
^may	?<IJbF^aX4
^may 99	<S?IS?[<RZ
^may 9999	@9H>aM[aY=
^may be	CN[UaR2FJC
^may concern	@D@8NNUUaC
^mayo	8a9c26V5:O
^mayo de	FHF[D@a9DM
^mayor	8@]OSTW788
^mayor 99	FKJFH^aHI7
^mayor de	FKIY]FOHG;
^mayores	]FDD@BRaC6
^md	KBVNKh4LW,
^me	>:O?aRZOEH
^me before	^KL@HUXEW4
^med	L4746ha5+G
^media	IKMGDKLMJf
^medical	R4O+5~C2F+
^medical center	<EDIDmFKG;
^medical centre	GJKIFgGFDK
^medical certificate	@KHHIs7==;
^medical record	JKEMMeKMM@
^medicare	mN4BAa6=53
^medicine	DEG>CiDTEL
^medicines	FEKMIhHII@
^medico	P<8;?v43;*
^medico dr	EJHHIdGDHB
^medlcal	^KJECgCC=8
^meeting	=DET7/VFbR
^meeting of	JMM;IICCFl
^mehmet	EJH:GCP@hD
^mei	<6<c52g>&N
^mei 9999	EIF^HEh77/
^mei ling	OH?XDC;JFc
^mein	DAGBG<U<_T
^meine	IHKFJ]h<E1
^meiner	CEJBKaQ_B,
^member	{)""V":&jW
^member id	gD@H;7AFa8
^member name	fIDK><AJZ<
^member no	a@5?aR5@IS
^member number	aCKHeCFHO7
^member of	aJJHEC9?Ea
^member statement	:GJHTBBJg:
^members	TGE3U@TN:_
^membership	a9-/""T-B}
^membership agreement	AJGB@=mG?G
^membership card	DK?JFDFCEj
^memo	HGIDIG:BfP
^memorial	DGaDCX<aA1
^mendez	KLMJJFHeIE
^mensah	^FCc;@F:AJ
^mentioned	MLIeKMIIK@
^mercy	D]E:HgYB@3
^meridian	b@?9f3N?V0
^mernber	2=[://^9dM
^mes	[CG9X]S0:@
^mese	@@=<>8O?dW
^mese di	EHF@F>RDEg
^messrs	]]E@B@IE]9
^met	M90X7WBaIF
^met on	HLMiKCBBBC
^meter	BBC84?8=]r
^meter no	JLKIEKILHe
^mevrouw	g//a1%X?"L
^mg	6AC??~;>6%
^mi	=66TKaH6G^
^mia	@@BX@90_>Z
^middle	DQ_GFJ_AE8
^middle name	MIgKKGBIL>
^mieter	CEFfEA<C@P
^mijn	[GD=GA2<^V
^milk	FIJED:DEEk
^mille	JIDBIVeDG?
^mills	AFH??A:Fr?
^milwaukee	DFCDKf^KF4
^min	699WC[HL2X
^ming	@E_RWX0A:T
^minimum	LMNMgKMNL:
^ministerio	FH9GIeYCJ@
^ministry	9@_T=M)78f
^ministry of	9@_T=M)78f
^minneapolis	ILLIICADhH
^minor	HCJHSJgFB;
^minutes	>CBN9JWKH]
^mir	:>?YBR;09f
^miriam	AMJFaGCeD0
^miss	DUEaVO/S7P
^missed	IKLBF=Dd?a
^missed you	JNNIIDHKHf
^missing	IKH;D<RcYF
^mission	LMLJLdFLFA
^mit	%0:W:EAa%l
^ml	P[6<4_37KU
^mlle	@CCi?C9BAO
^mm	NHACCj<BDS
^mme	#Z,HGWHZ5Z
^mn	DaBD@4:E[e
^mo	[]SR:85B6Q
^mobile	6SQ"BaKJOW
^model	W3.14<@^?v
^model school	MMKKLIIfH=
^moe	9AAc?:4=?]
^mohammed	>a]BC@9C@O
^moira	DIHZFB=8_a
^mois	KLLBLLHKKe
^mois de	KLLBLLHKKe
^mokoena	9<CTZ8PA<a
^molenstraat	FEFaFH9BaE
^mon	8=905f?Z_>
^mon 99	KKKJJAFa_1
^mon wed	HKFHHmEIB7
^monday	=DDP5aD^]7
^money	:FE[Q-N77g
^monica	_JLFCJbG?<
^monsieur	a49n4OOL&-
^montant	ECDHDFC?Dk
^monte	IKKJGgUGK;
^montgomery	KNNIKdLLKA
^month	*09aI<*TjW
^monthly	I9?FSCCV^R
^months	1:=UUAl.&L
^more	@FI44SW^RT
^morning	@DGUVaP-+U
^mornings	KMMFLABdCR
^mortgage	?TFKt?:>O(
^morwenna	HaM=FcZCB2
^moshi	CFF@SBQG;d
^moss	NNNHIHHJKf
^mother	E7<9AjPfE9
^mother name	L>7@?FVlT'
^motivo	FIYGHT;FCZ
^motor	lb1G;?I<9L
^motor insurance	mJJJKKDIG:
^motor vehicle	@^9DFHXHHX
^motors	HIIDEHPIGj
^moulin	;_D;X?T?:T
^mount	DIHV@Ha[;L
^move	HFGmF?<BAB
^moved	AIdV@MI=?O
^mr	UJDV0SHAJ]
^mr and	FIJ9E66fWZ
^mr mrs	8S@:FWc33Z
^mrcvs	IKJHJ=GHHh
^mrn	?GCFEk?DAV
^mrn 9999999	KNKLKdLMKD
^mrs	UB8IAJPJEe
^ms	HJH)Q[]EKK
^mthembu	KMMILEHMLg
^much	AYG4a.:4]a
^multispeciality	KLKLKdHLJC
^multispeciality hospital	KLKLKdHLJC
^mum	EHF?CX=^8V
^municipal	<RTM9G_JX@
^municipal water	KKGFKDaAe4
^murugan	EGQIEGFKEm
^must	DIET?L8W:e
^must be	GKGXEU<BCa
^mustermann	aH^GaB>GD7
^mutter	@GCAE.Qb@]
^mutual	pSAF]37<0D
^mutuelle	lCBDDE=D?D
^mutuelle des	iECEEF>FAG
^mw	6;<Z^c4.4E
^my	0>7?mOS?IV
^my death	>KCD>ZSHb9
^my name	MMNFJFODFf
^my own	LMMEGCUCEd
^n9	R32]R;a4MF
^n99	DHI3a?8?ZT
^n99 999	GJJ<bC<B]F
^na	*d%%%'c0HR
^naam	'--&U)K*Yk
^naar	BF@>caB[<,
^nach	.97S8+U_3]
^nach 99	AD@?F=e<BV
^nachname	GHFEWBdEG:
^nacimiento	GVa56Gd5:&
^nacional	??rD@@5BB4
^nacional de	??rD@@5BB4
^nacionalidad	EGfIHG>HIB
^nadja	ADG]H?)2@n
^nagar	@X@U^;7B7U
^nairobi	C[EB;><9Nd
^nam	EHC]BCZG_5
^nama	/.X2/bUTI=
^name	@OT>8nNVY6
^name and	?a8:BJn;PE
^name as	aOBFH:<F?c
^name date	H]7KL;iECB
^name des	BHEFHKQbE9
^name dr	GLEJL[E@a<
^name first	BCPWHaaED3
^name mr	@>?MLaTL9W
^name mrs	FIFDFdZRF6
^name of	Y@D_/1_WS3
^name relationship	RI;?ZAXEX>
^name street	IhIKDIPLI@
^name vorname	AHXEGl8AC6
^named	jEA3LWMRO,
^named insured	dKLLIJJMJE
^namen	EFG?FDQ7Da
^names	c:eL>2>22U
^narayanan	D]JBAHHKe;
^narne	C@L;M<CR[W
^narne of	DE>Y[[;A_/
^nascimento	A>^B;?ZC@S
^nascita	D8lCG2TB>=
^nasser	>HHHASGJGe
^nata	=A8S@TUg=+
^nathan	EIIGE<[HEa
^nathaniel	FCFBcS?G_,
^national	9Vc8O:KKVH
^national bank	MMLMhKJMJ:
^national identity	JHdHGIQGJ?
^national insurance	HdIJHIFKNN
^nationale	b@]^?92:;0
^nationalite	EHiIIHBED@
^nationality	:>y>CG%WG=
^nato	74LM9a^P56
^nato il	?<U<BaQ:=H
^natural	=e4R7@WB:U
^natural gas	KKNKEMOOMf
^nature	==<fZU.BX7
^nature of	A=<g@W4BZ9
^ne	8VJMVHY]94
^ne le	.aJR5VUa*8
^near	CDY;DH6UP_
^neck	HLKBHfCDCP
^nee	:D>]D]1CUV
^nee le	;E>^F^7GVC
^need	QNZ%0]VNNF
^needed	HIL>bXa>:1
^needs	[HITA_h<5(
^neg	EJD@KgGFDI
^negeri	EB?CEWTbA8
^neighbours	KMM@I@HYCe
^nein	aEFaG]/=A8
^neither	GLE]J8YcE:
^nelson	OHJDCAFJEg
^net	.E@4Q<H<Yg
^nether	DIKNZ:W@=^
^never	BGBM;7;Mae
^new	K:TTJP97O_
^new york	KJHIAW>G<m
^next	BK9C:f9X"_
^next to	JZJ;GG@>Hd
^ng	ILbIIZD<JC
^ng9	W_JGIFZF?:
^ngoc	TEEBDGAC@i
^ngozi	<F@Z7^7;9a
^nguyen	a?RW7%0JZa
^nguyen thi	DIZ@GGBE?f
^nhs	IMJGIlCHF=
^nhs trust	LNLHLdILJB
^ni	;>A@T]b>]/
^niet	S=a/<V"OUG
^nif	TW/5/J>4Ua
^nif 99999999t	EIIJG>IIFl
^nigeria	LIfKKIDSJ@
^night	9B?(4T+@fh
^nights	GJJAAN@CQg
^nik	BCfEC=QAC;
^nils	DHC@FXEg@:
^nine	KNMQL?IIGg
^njoroge	KFKDBKT>Gg
^nkechi	KMMEDVFFEd
^nl	FEa?Y<aE>E
^no	KJKRGCQDLd
^no 99	Ca:;<CdB<^
^no 999	NX>IKSf?K8
^no 9999	DRMOL<?YSQ
^no 99999	99>S<b1TfL
^no 999999	I:NOPXBM@^
^no 9999999	TQ@=bC?Y4L
^no 99999999	fW9V7:+RJQ
^no 999999999	RIEIBIJVIf
^no 9999999999	?>Ya:T*?[Y
^no 9999999999999999	FE2VDBkDE;
^no charge	MMOXL^YHI9
^no cv	NMMHKLdLHB
^no description	KgMHFCLJHC
^no jalan	IKJIKWHJFi
^no o999	GII>F8ZFZS
^no of	GI9C]I?cH@
^noah	IH9IFfV@CD
^noch	<CEB^U8c@.
^nog	?DC;E=/W7j
^nom	DXn/1/SP_"
^nom et	=BRBBB8Zg3
^nombre	MZ[P*Ka**9
^nombres	:Ys<9628=/
^nome	,Mk-+2V%_I
^nome name	GIZII@8JCf
^nominate	VLKH]J7J[F
^nomination	BJKAiK?JZ9
^nomination registered	ILLEfMHLJB
^nominee	WB@<p=1DOG
^non	[>NP7:bS3F
^none	O=mDNBM12D
^nor	CFfCDA;@E?
^nord	DE@?E>=i?N
^normal	HSIBGm=SA/
^norte	CBBBaC:B?d
^north	8DXb6PW7TF
^northern	U@=?=>8W?p
^northgate	CFG>B]9]GQ
^not	G=SXUZ[?9H
^not be	ILMCHERHQf
^not bill	oXE@@4VFD3
^not pay	NLKFnF?GE6
^nota	9;Fa9V4Z;S
^notaria	FDBBAFo=D:
^notaries	JMGDGCmGD:
^notary	FEFY@DSBEd
^note	JQN:V>G,Af
^nothing	DJH38H7S8v
^notice	RaIk1%l'G7
^notice date	K:fX6=.DRL
^notice no	ZaFAGI9MEH
^notice of	ZeUX',e4>'
^notice that	JKJ9HDqFC7
^notice to	?@aJQ=P@3_
^nour	AJJII@JJGl
^nous	AGFA?;<XX_
^nov	36V3K:?N=o
^nov 9999	CCJB:9P^3d
^november	U2ALD<G[g7
^november 99	LJ>?FFgYDL
^november 9999	X3IPL@@Ok-
^novembre	:=?W;7,YWa
^now	Y7;OQIH3<c
^nr	UN"_,MKIa?
^nr 99	c7Q@8M[@7A
^nr 999	HN)a)Z<Ke2
^nr 9999	+-6lN8?/NZ
^nr 99999999	BJIHJaaDH;
^nric	aF@C@W8EWG
^nsw	FEJa[Q@BS5
^nsw 9999	IFKbVXEGA9
^nt	?Ca>RTUTB6
^number	]XWDW:9I0S
^number 99	TCH@6SZB2k
^number 999	;dUC[TIB5B
^number 9999	aF89aMV>7O
^number 9999999	=<;[c?;ENV
^number 99999999	?@dPaDTE<6
^number 999999999	_AUY>A7ODP
^number 9999999999	:X:7W:VY:a
^number of	_AI><:X@]K
^numero	=kY@<AF>=>
^numero de	EeVHDH5GDM
^nur	9==:AR^,VX
^nur aisyah	GKHKJ[DDa7
^nurnber	>Pa@<<=DYP
^nurse	=B_<9]?5aK
^nursery	:@;99HPa^J
^nursing	@F8=?dIf:=
^nursing home	FK=HGmVAE8
^nusantara	ZFAH]E;GAW
^ny	AADGWXYD4X
^ny 99999	CFEBYZBF:^
^nz	DHEIHGDFEk
^o9	'<a?CX?A9_
^o9 99	/1cH)u"/(M
^o9 9999	4Ua49Ta4-9
^o9 9o99	-2Z'0[@/Je
^o9 9oo9	@?9<C8Sn64
^o9 l999	KLEG^XaDH6
^o9 o9	-SIG.baLU0
^o99	a5W4O6V<1S
^o999	Q;8Y2<e6Z@
^o9999	7a[hR@-:)8
^oak	_DFCP><G;d
^oakhurst	FIHDHaM<]9
^oakmere	IKKhI<ACGH
^objekt	HGKfKDCIBI
^objet	ZBA5<:0IZb
^observations	EI_XIU@CE7
^occupation	aCPH:Q^A<D
^occupier	I:KjKFEHFI
^ochoa	HJKHIEdDHM
^oct	33U^LHKO(W
^oct 99	BG8Z@>S?:f
^oct 9999	<9aMSRLW6C
^october	8MLUULAcHB
^october 99	MJI;WXTUCC
^october 9999	7PP^OE<POO
^od	><>A=JkB9?
^oder	=BBhC:b9?+
^odhiambo	;BCP3NM;aZ
^odierna	LMKJMdDEJF
^odile	SFCBE7?S@j
^odometer	CIJGEI@IJm
^of	JBeKE?cT>O
^of 99	R=BWV3,XC[
^of 999	9@EkP=T8-R
^of 9999	@ABe??kU8,
^of account	CFE@oR>D>F
^of admission	CCiHFTA:@:
^of attendance	HKJEHE>mF7
^of attorney	^FG;_A^B@:
^of benefits	mJJKH>GKI<
^of birth	K:_78d]S?4
^of births	JKRJM@dAJD
^of business	CC@CRBfF]5
^of child	@C8GEel6@2
^of children	KLKGIYaGY;
^of client	JLMALCBKFl
^of death	;@5C<8nEKT
^of each	KKMMeJAJIG
^of employment	@QEBDD8Cq>
^of family	;B7AELa<W[
^of household	JR?MMHdJJI
^of income	FgFHFIBHX>
^of india	B<v@I<7<N:
^of insurance	gKKKIKHLI?
^of issue	WfTa73UG0*
^of land	IKFiJKBHJ:
^of larkspur	JIJDIC<IGn
^of live	KJDILHhFKA
^of loan	JILHeLHKK?
^of march	HIK?Z<;?Mh
^of marriage	EH[:GCf?A:
^of marriages	DF]9EAe=A9
^of may	FJHUPBUaQ<
^of nursing	JKLEIGCgEB
^of october	JLMIZLTKa;
^of our	HIINDS8R?f
^of owner	C@=CEJ>JHp
^of ownership	IICILJCKJh
^of pensions	BECE@B9GcZ
^of policyholder	jKIJJI?GEA
^of port	HCKGNHfB@J
^of property	NdI<DH[GG?
^of registration	;7C:E?Z8?p
^of report	JMLJKIfLL<
^of residency	HHeFGGWDD>
^of sale	BEF=DA7IEz
^of science	GKGEJH9kE@
^of secondary	JMGLLHFdIH
^of service	K>BT7_[@=L
^of shares	GKLDgKGHJ?
^of st	=B?R?9[4<b
^of stay	GKdFKEUHG=
^of termination	LNNdLLGKL>
^of the	VNAVa7Za,E
^of this	V@<6NEQeEJ
^of title	FHGfGJ8HJY
^of vehicle	eLKKLJCIIB
^of your	w=;SQP:I;<
^off	9=9F3?c/t5
^offer	QABgU8*dS*
^offer you	YGIT8B;R_G
^office	4_oL><PTZ%
^office of	:O],O3ia2&
^office visit	CJKKFhJLJ@
^officer	=>;8WOi6*[
^offices	NKKDGGdIHO
^official	N<aa:71a;?
^oficina	<?>ai@Y?<-
^often	MONGLXIaF;
^og	*36w7FC/,K
^og links	CEFeHW2C<N
^oggetto	/<?f]-J7;N
^oil	HJJIEFFJCq
^ok	7=@mZ.Q?6B
^okafor	D>EDfR<V<P
^okonjo	BFG<UZ=>aM
^okoro	BFC<[:BVC_
^oksana	CIFD>8[f5C
^oktober	Y>=/a7W0ZJ
^ollerenshaw	GILFHaCD8d
^olumide	KNNeJ[HIG5
^olumide fashola	KNNeJ[HIG5
^oluwaseun	HI_IFA7DiD
^olwen	GKLGIEaa8B
^om	?MS9a<2W;P
^omar	^@O==G1c9>
^omb	JiILHJHLEC
^omb no	JiILHJHLEC
^omschrijving	]6=68;0;Xa
^omschrijving prijs	DFFCEE>E@g
^on 9999	IMXaHR<ZH@
^on file	9GG@>YR;eE
^on id	dLHNL@FMJK
^on it	MMNILILGJe
^on january	EHBQH8Q[a?
^on july	CHMI_XCT6W
^on may	aJMCC=gFCF
^on monday	GKLVBiBXA.
^on saturday	JMM:VAF^EX
^on this	^KLaGF:UD=
^on thursday	BIHPCVAP6c
^on tuesday	GII?a8TaX8
^on wednesday	JJLUGBBEAh
^on your	=MI>bSBE<U
^once	BFCnM<7?@J
^ondergetekenden	HIK^II8A_=
^onderwerp	@B>8C;4c=a
^one of	DII:E=Tg9Q
^one only	JLLDBEDFGm
^ong	=G^Y@?0B[Q
^only	/CMPZX;55i
^ons	ADCYDR4Y;T
^oo	-B?Lc47JM_
^oo due	KKJgGHGKLD
^ooo	WT89]B1<aI
^oosterhuis	EGFCDB?BhC
^op	-51M+XaJSM
^op de	@HEAGSa;<O
^open	XGE<O;=aOS
^opened	DEGGlE?FDI
^opening	=AHXqC?YN)
^opening balance	@CLHrIHHQ1
^operative	>DCUf@<D>T
^opticians	HKEGKjEHH:
^or	AXJOIaBO;O
^or bearer	IKKJeJINI;
^or to	EKGHSEBCHe
^ora	DD>DGf<ABO
^orchard	;^BJIMZZIA
^order	1688:"a0F~
^order 9999	MMMKJHEKJf
^order no	FHFB?9=GBv
^ordered	:FDL>9VA>o
^ordered by	=IHQA=:FBs
^ordinary	EJI@nEAEO4
^ordonnance	>JHJJ;EGFo
^ordonnance du	>JHJJ;EGFo
^ore	280(5F"U]k
^ore 99	9A:9>R.8<q
^org	?=^A;==[d3
^org nr	BAHCAAA]f8
^original	H9V@9;QY:j
^ornella	HIGGGb?B_9
^ort	b;JXX3+86W
^ortega	:BYXbA2RQ.
^oscar	FDHFl;CFCF
^ostermoor	?A?CC?@;Zc
^ostrowski	IKTAH;bAEP
^ot	GF9@=SEF[X
^other	EHQW4UhL*@
^others	CHCURl=4^)
^otieno	>ABS;5Q=aX
^ottilie	=YE=CfQ=@1
^ou	2F99ah2T59
^our	N<<>2Oh>Cl
^our company	LMNLIJDKf@
^our records	aFL<:>@EBa
^our ref	O;?L()~/J:
^our reference	>VI=<BUB4m
^out	?76YI?@<At
^out 99	HJKGDEELGl
^out of	>DB^XLLa;D
^outpatient	IMMMKiFKJ=
^outstanding	IGLA:EGG^a
^over	O@AUJWY*ER
^overtime	JGMMHKIMgF
^owe	NEa5VRV;4N
^owes	ILJA?E?GFm
^own	D:6(M7]GTf
^own will	JKLFBCVb:L
^owner	Eg"x4"".Bj
^owner name	=b5d>=8A=Q
^owner of	aeHS@D=A?=
^owners	CBBj@=;CAP
^oyelaran	BGIeCa?BME
^p9	GGXGF_:E?W
^p99	IlIIFHBI>@
^pa	WXA9Se7AD>
^pa 99999	XaGEXQFI8=
^paciente	TB<==t76@/
^pacific	bCEP;<>BU[
^pack	IIJHD9>?Dq
^packaging	HKLFFFCJfI
^paddle	DHMB@GDKAq
^page	U;TFWGPUV<
^page of	TCFSe@=TOK
^pages	@@Af:<A9:_
^pago	AC@]_A7:a@
^paid	aO5VI+:/Zb
^paid by	CEH^5;jB:B
^paid for	EGKX9A8?>o
^paid in	XBG9a6UN7M
^paid the	EDKH>F>8]a
^paid to	_JLGeJ@HG0
^paid with	LMNJKKHMKe
^paie	HGJFJJZHb<
^paiement	=CB>W@>:dP
^pain	JLNKJdGUC?
^pair	GGI@CAaDf@
^palmetto	fJL<FDFKHT
^pan	BTRKJI:4Mg
^paolo	l@91<]O9?4
^papadaki	Bk?BXC8?D:
^papadakis	DbLDVC:AES
^par	O01M11R"Tn
^para	Z8XNSQcD0"
^paracetamol	LLMJMECfK<
^parade	EHJBME>CXi
^parcel	CiI:AC?EAZ
^parent	H7492U"u/X
^parental	IHFFHP<]a7
^parentesco	eD@E@=9aD8
^parents	ICA5=MIk3X
^pargeter	KMMIJIIKJh
^paris	CFZVA^;FAN
^parisa	BBH@F:5RBi
^parish	:U<P<0V05e
^parish of	ACBUB:D3;n
^park	DA@X7GVRVP
^parking	993P58]<6l
^parking services	CB9:FHZGDc
^part	BY:M/aM5VQ
^parte	?@9a>3a>?X
^participant	j?7@Z::>KH
^participated	KLMJJFHeIE
^particulares	fFGF[E=HE6
^particulars	O<=P_XPRJ;
^partida	>c1]4>Z:AE
^partner	5a6L<3N.Le
^partners	];=a/J^NR2
^party	a:=J3>u<I0
^pas	<CXYa8MN<-
^paso	KIJGII=EUd
^pass	2<>M.[C-*t
^passbook	CHHIhEADT=
^passed	=?B48.1v#f
^passed the	JIICHC@n:=
^passenger	DD@C@R>=Ap
^passeport	@B}BA?5@>1
^passport	04~-,GG<85
^passport no	@As>A:[;J1
^pat	IMIHJfFEKN
^patel	eHIDDS@GAH
^patient	F5/2*~:4+"
^patient mrs	INOMNeLML<
^patient name	>ECFA~;D?*
^patlent	CDCFChEK?K
^patrick	CFFFRB:JZa
^paul	<=V[V:8A:[
^paula	@@=>@N4a[H
^pauline	dDI>DWMCT6
^pawn	JHFEpACHE3
^pay	DMG<mGY5j"
^pay 99	JJKIGHCJeL
^pay 999	B?HHCA_Hf6
^pay and	KfLKGLFKCB
^pay back	LMLBnG>GG6
^pay by	FJNIDLIMJm
^pay date	F<JK>HHLjA
^pay for	G[aB[ZK>7/
^pay period	F@JK=FFLk?
^payable	J?AMQ?-CgP
^paye	BUBD?@=EmJ
^payer	KbD@^WSF@-
^payer name	JhJKDIGLJA
^payment	K1;GeVN7TB
^payment due	HHLHkGLMJ<
^payment of	ZLKF?EAJId
^payments	KZD>U<UCPN
^payroll	CTGC9C>Fu3
^pays	BEa@6<;?Ya
^payslip	50;=186[~"
^pc	JIIFFGFIIh
^pcn	AEI;EF^FFY
^pcs	JIIIAFFKIk
^pd	@BB=B[?B?f
^pebblewick	DGI@EAZS[:
^pedal	DGKB?EEKAp
^pemberton	HeM=EZG[?9
^pen	LLLCHY[]C7
^penalty	>a>C2:TE9e
^penelope	FLFJL:AGEm
^penhallow	RaI3;_?@:X
^penrose	>IM8ADdHPZ
^pension	"*-(9&E&~L
^pension fund	:GKB>G@GhS
^pension rs	FHGJDH<K]W
^pensioner	:8@;>81=y*
^pensions	BCBE>A9GfY
^people	DFHD4BZ6fT
^people before	IMNBCHDHDm
^per	C(FP9HB>i]
^per gli	KMKHLeAFLE
^per month	TIIaHHCGa8
^percival	HILEACHHCn
^perera	XJFIGSWI^6
^period	k@>FP46?gM
^period 99	aI<2[66CeE
^period july	AAJa<IBG<Y
^period of	gGQUHERJE5
^periode	252U57X4jN
^periodo	AC@A:C?E^e
^permanent	LDhZBB;DV6
^permis	B>gBD@9Aa5
^permis de	ECaFFE@Eb9
^permission	CGSYFO7h<:
^permission for	LLMIL>>lH6
^permit	97Z];4%Z2c
^pers	?=F>CC=DkG
^person	kJ#E>Yf"K2
^person to	hJKD^Q7G@2
^persona	>Z]a>a":A.
^personal	aVD<D5c6J:
^personne	CCCDCE;D?n
^persons	_D@9P<[>RJ
^persons entitled	dMLMNLFKLE
^peso	BGCFFPFAFd
^pet	e@AAA/L@=b
^pet insurance	hKNKJGJLK:
^petaling	KKJMKKLLLp
^petaling jaya	MMLMLLMMMh
^peter	<a@01Ja/S_
^petersen	8<Y@BI57hJ
^peticion	GJGaJZ;UG?
^petition	KJGBKLlFH<
^petitioner	IHE>HHtBE7
^petrescu	JLMGHJCKdD
^petrovic	<fEaI[2B;0
^peugeot	IJJKKJIKKd
^ph	]D@BRZ9?:U
^pham	DFhBDU5S;I
^pharmacy	[CDCBp>@@6
^philippines	GGTFFAm>B=
^phiri	CE7UaKI<>X
^phone	:O4JEbZA'Z
^phone 999	P>@UDVPB9]
^phone 9999	EdIDa^DIB1
^photo	?Cr>SM/2;Q
^photo identity	GJeIZEBHF?
^photographs	GLL^Y<:=@X
^physician	WCFGFmAC?;
^piano	<;BY]W4?=J
^pick	BG]?@O8MA]
^pick up	FH]ADT<ODS
^pickett	HKHGGHPIJd
^piet	LMKBKD>FFl
^pieter	?D_<C5b89L
^pike	IIG:BXNABd
^pilar	9EF^CBT>B^
^pillai	DFWaVd9A<6
^pin	;o8;T=P@X.
^pipe	H[I:VDAX@U
^pitch	JGIEFEJKGe
^pjsc	LKMJgMJFEB
^place	D?<F-UnFXG
^place du	^?<WB789SW
^place of	?BF=BGz:U,
^placed	KLIGJN>?Fg
^placement	LLLDHIm=;A
^plaintiff	JIH@KJkIF@
^plan	~*/VT^N(5"
^plan 99	TMKJGFeKG=
^plan no	hEJe@?>F>.
^planning	;@F1]a28_N
^plate	Y98:>BSCAc
^plc	aC@?f@4BY9
^please	-C>jLQDWHH
^please call	KMJCE9AaQZ
^please do	JMMEJVbZD5
^please reply	GKKg]CCIE4
^pleasure	[JJFGFCdB<
^plot	;RBiG;,N[F
^plot 99	DBHNTC7VNa
^plumbing	B@GLQ;=E<s
^plus	TFAAA@IC,p
^pm	H4KNADSGk0
^pnr	FGBIEEFCHl
^po	ZHHV?WCI<T
^po9icy	pHKC?GBHB4
^point	V=97Re3SX8
^police	P5AS>8~:7"
^police station	CH>DGLrEB2
^policy	~7>3,8%<(7
^policy no	xCFCAE=G=2
^policy number	~@AA:=7F>*
^policy schedule	jIIHFGEIF@
^policyholder	v@DA?A1C7L
^poliza	q>@A:79?=I
^poliza 99	gCFEA<ACAR
^ponce	]GaFCT>GF<
^pons	GHF[G[:5EZ
^pooja	CHF;Z=Rg:5
^poor	NHIaF[9:_4
^poppy	9CFBAG87Hp
^por	H/(U#FJRTa
^port	:S3LH3V_7^
^porta	EHE5A3:^Ci
^porto	DGEGDAAFGn
^pos	<?^DS;@IA^
^position	38<7/KH1~*
^position of	ILMGBFCDmA
^possession	K[M^FHRIH;
^post	K7YB-aN-YR
^postage	IKLGGIAIDi
^postbus	_X6R3)&^HM
^postbus 999	Pa=W:61a5G
^postfach	Ea5/3."KNo
^postfach 99	0[@>?91<-v
^postfach 9999	2^A>=@3XaF
^postma	8@=b@?[6:H
^posto	;D:A@59<?s
^pour	17J*a3B&Og
^pour la	IIKGILH@Hd
^power	Y?E5X=b@=R
^power of	^DF7^>f@>8
^pp	EEdEH?A_=:
^ppo	gC@HCZCH:7
^pps	AZ?LI6[cA>
^pr	HITF[^DNG;
^practice	5B>4<l1-bK
^prado	DC?B?Eo@?5
^prairie	T>EZU@;G?^
^prakash	SJJJIfDHF;
^praxis	^FIEHj8>=/
^pre	aFFT?i:E<3
^precio	CGGD<[ZIGQ
^prefecture	AFaDHF?B;^
^premises	D]EeAHUF@0
^premium	}6?:.;1BZ4
^prenom	LZl563LOW"
^prepared	PJ<WGU"%Lb
^prepared by	JM<UCY"&O^
^prepared for	AM=ZCS"&Sa
^prescription	WC=BDi>@<D
^presence	GIE8TDm@DQ
^presence of	HJG;WFcBGS
^present	6==hDEGBRX
^presente	9?;J?QY]a%
^pressure	AFCYDaB_@2
^previous	P?OT1A:B>s
^previous reading	JJMIFLMNKg
^price	-/2PSH{1%K
^prijs	DFFCEE>E@g
^prima	7CD9@9:B@y
^primaria	EE@eG9:a@8
^primary	XCR<ZG9p6)
^primary school	GLLAI:At?4
^primer	B^RCa@KCD8
^principal	L<40YB>rFB
^print	ABA;86V<Tj
^private	aM93V5*@[_
^private bag	fKKC:C?D;^
^prix	FFGFCIDIEi
^priya	DCHVaA?@^8
^procedure	eJLIGYHLI9
^processed	cAKKa=LMB<
^product	CDC^6M8D>l
^prof	4<732U-k^:
^profesional	BEEABC8cCY
^profession	Al^5ACE?;4
^profit	INNGDPHKEf
^program	>^B>@8GlT6
^programme	@EA>ET7r:6
^progress	PKGJKDGdHA
^project	IHM?FJ?ITg
^promemoria	HJEIKhGIH@
^promise	KLNH_HG^K;
^promise to	KLNH_HG^K;
^prop	G^JB_:DH@M
^proper	JMN]I^DYA5
^property	+M:~"(<.S-
^property 99	B9KgIHCJAM
^property address	LHIqAGFIB4
^property and	JMM]<G]IID
^property owner	IFFkHH@IG9
^property tax	FgKYDHDJB4
^proposal	aCA8?99D5m
^proposer	mLGJID?KG:
^proprietaire	:?8?>657:~
^proprietaire du	FHBHIIFGGm
^proprietor	IIDdFF9Fa=
^prosser	FKKFIW_[78
^protea	aFG?GW4>=_
^protection	c>Xa:>4@<P
^provident	:FADMD9Dq;
^provident fund	?HDG?H>FmC
^provider	SCF?:v9<<<
^provider dr	EKJMGiJKK;
^provincia	=:d><MY>:;
^proxy	FK_BDWZCB7
^prueba	]IGCE[:@DR
^pruitt	YEHaRT>GF6
^pt	<@8BWc7NJP
^pte	RBDY;a@INL
^pte ltd	SCGZ;YDJOO
^public	9a5HN?N]0R
^puerta	>C@X>a0aAC
^pune	KV_XMW2TA;
^pupil	EF?AF83z=2
^purchase	<?CdZO]?97
^purchased	DJGHGBDCEm
^purchaser	EAEe>@^C>>
^purpose	<=5T[^a5L8
^purposes	MB]DCET<CY
^put	=CBRL;@[/f
^put it	JMMBHAHDIl
^pvt	JCDM<K:Aba
^pvt ltd	JCDM<I:Aba
^qty	<]A=1k9B3U
^qty rate	HeJE@>HE>V
^quality	BGGDBD<:r<
^quarry	<>@aV4N:aN
^quay	2>F2S2BOMq
^que	=-&R"FQjZI
^que eleve	JKIGJH>n5>
^questions	EaG?aX=R;E
^quintanilla	aGBEGUT@C<
^quintero	KLLjLDHJI:
^quiroga	SeFE;Z==E9
^quispe	M;GVgEH9:A
^quittance	CGF<[DADDg
^quittance de	LMMCMMKMLe
^quoc	DFDV?FBD@l
^quoc bao	HIFXBHDJCd
^quotation	DCK<?9DG@s
^quote	EGK9A<=@6~
^r99	fEKA=Yb?51
^r9ad	JXLH]aDFF:
^ra	N6CP)P"L.n
^rademacher	6;><@^V1:U
^rafael	EB]QbU<?@4
^raghunathan	H^KAbCBDO9
^rahman	V^NFJF[JU8
^rail	HNMMJLLKLf
^ramon	DHAAHb<[HQ
^rand	^MLF]FEGR9
^rang	KNNZGVGaJ8
^rania	JKKCIEBdGQ
^rao	IF]aGBQBH<
^rate	*S;ST';6fZ
^rate amount	DVID;;FFPe
^rate commission	?GMJ:KIM?o
^rates	H>LoFL?KE5
^rather	LMNCCIMJGj
^ravenscroft	KNNCKIIGJg
^ray	<C?Q8_8<9c
^raymond	cB<@Q4R[ND
^razali	HLLHKNYFa8
^rd	JZ:BGFQA;f
^re	/1Z]AWa43U
^re your	EKIhWW@==;
^re9ationship	CJHBBDTIg9
^reach	CIHBITA9aa
^read	@ECa7TKOTL
^read the	GML_HUAGa9
^reader	JJKBFC@EdW
^reading	9@@H=3AZ5x
^ready	AGF7?b5Q:_
^real	6OhZ5G4;9T
^reason	1Q4aNO:Ic9
^receipt	8NKGS5'L%y
^receipt 9999	GGJE=<GIFt
^receipt date	[cLDEILLF8
^receipt for	EFE9BCTBEr
^receipt no	S[B2.9=e9X
^received	L>RHWCB@0d
^received by	UHI<K>T@Ag
^received from	71=a</0TDm
^received with	WHJ=<EEEDk
^recelpt	DFEAfKBIAN
^recelved	]KJE?8CGAg
^rechnung	/<?8=Y+:2k
^rechnung 9999	<EEDDb6E@U
^rechnung nr	=EG@GI=B<m
^recibo	4668V:O<Ya
^recibo de	8>=<Y?TB>a
^reclamacion	EIHCEGm?C<
^recommendation	FLDBDB;OfA
^record	C^NOBmO:N"
^record of	aDVFG?W@Z6
^records	^BAO7[O<9Q
^records show	FIL??ACHEr
^recoveries	CHLC5GCK?s
^recoveries ltd	CHLC5GCK?s
^recovery	FLMGGCCIIh
^recruitment	EFE@C@7ChT
^rectory	DKKDF>GKHp
^recu	8>8T=4.XZ^
^red	CFGQ[M;DC[
^reddy	GDJ[@KJaV7
^ref	?NA>UGs+HH
^ref by	MMJLNgGKJ@
^ref no	KKM^ZMFXK9
^referee	JJK@FD>d?Y
^reference	"a0^?J:bOM
^refund	CaEA>;>C9d
^refunded	KLMHHIFLIi
^reg	ZIDB5GAAHm
^regarding	GNLEKiCHE=
^regd	JFFVdQJC>A
^region	DJUAH?IT?f
^regional	:[FR:JZHGO
^register	37ZMNDVNBN
^register of	HID^GFdBF;
^registered	*W-[f'WB"]
^registered holder	ELM?mM;EJ;
^registered keeper	CHD>FD9GGr
^registered owner	BACaBI7GGi
^registrar	?B1Q?Nma91
^registrar of	HI@FIClAEC
^registrars	GIJBmHBF@7
^registration	@IC@20b2>v
^registration 99	FK6KLBjEGY
^registration certificate	:>eA?:V>>U
^registration mark	eLKKLJCIIB
^registration no	Fa46ACWA=e
^registration number	:]3CG9a:Db
^registration of	JJZGJDMCa<
^registro	7TEW51cX8A
^registro civil	GANEFDfDI?
^registro de	GA[_FF.FGX
^registry	6;Vk8IW26K
^registry of	HJ[]GDNDF<
^regn	G;9>A@5@Bv
^regn no	JDBEFI?HGg
^regular	DDJAS@hFZ6
^reid	=R@:@<UFcM
^relation	LA^a=MW6;E
^relationship	a>14Q_URU#
^releve	T;>Bj@;5FM
^remittance	FELH:I_K@a
^renault	@C<FAA3B:u
^renew	ECAOC9=hU6
^renewal	laEI=C4G?C
^renewal notice	^aH>DG:LEF
^rent	55:~+11?&Q
^rent is	LMNhILHKK:
^rent of	HGLp<KLIF8
^rent receipt	DBHi5FDHDN
^rental	BCEe<=4FAg
^rental agreement	GIJX@G=JFe
^rented	JIIYGGDfA:
^renter	KMMKKLHNMd
^renzo	AAA8:37aDk
^rep	7??X/QV=i:
^rep9rt	YDBP@PE7h.
^repair	:PDURI?>4d
^reply	DJIfa?@FY0
^report	737c*WYa^2
^report of	YHI?ABh@DF
^report on	HKKfJX>EF1
^report to	BGC>E66Px(
^reported	GTECGZYE]4
^representative	9<A<S=nDX8
^represented	JHLBdHOEEL
^repubblica	FBkKJ<9FCA
^repubblica italiana	FBkKJ<9FCA
^republic	CPvV53O.H>
^republic of	:;tY;9T07H
^republica	FFfGEV=CF7
^republika	LMgKJHFKK<
^republique	6Qu5:7IQ15
^republique francaise	:Vj>?=R:7B
^request	7KAM7b'NiC
^request for	KUNGIFFJdB
^request of	ELKCHf;BBX
^requested	HIJZVg>BN4
^requested by	JKKZ[a@CE:
^required	KMLEKGMHeA
^res	<A;8<:k[:E
^rescue	JMMFJBfIIG
^residence	67sF74S57V
^residency	GGeVEFUBA<
^resident	-SnQ1IQ:'G
^resident permit	IH;BJLBIIj
^residente	CCYDC;]^C6
^residential	=8Er=J4OFF
^residents	EHKtBC?DB?
^resources	IMNEHAGGj@
^respect	JEIZFE@;Fh
^respect of	JEIZFE<;Fh
^respondent	LLLFLLeJIA
^responsable	G_GHGGCW2V
^responsibility	IKHGIT:_FR
^responsible	ADE=VShD?9
^responsible party	FGGF>NgIG:
^rest	CHITDdX:7H
^rest and	MNNFLdFJJE
^restaurant	IKHLIGLMKf
^result	@EBbDmEM;,
^retirement	.RA0a/+9pJ
^reto	[;B;<0]8<T
^return	Ae<EWY5T;E
^returned	AIF9U;4B?t
^rev	[Rg<?>=:a2
^revenue	3~_K43#5++
^revenue customs	JhJKKJGJF@
^revenue department	D6k[G@5AA=
^revenue service	JdLLKMHNLE
^review	>BCr;M6Ra"
^reyes	AGA;PP__;B
^rg	KLNKLaXHJ;
^rh	BG]CBjCF@+
^ria	GDAFDECfE=
^richiesta	IJaEJ_:CHA
^ridge	aREZ6O;N9T
^riding	EGCCE5=9@q
^right	NA:a9gTM88
^rights	aLYUIICUF7
^rilascia	KMKHLeAFLE
^rilascia richiesta	KMKHLeAFLE
^ring	8>]+OaPTBD
^ring the	KMMHKYIcC;
^risk	NGIEHJ<Aaa
^ristorante	GA_DE8?FFb
^riverside	DHERAa6GB[
^rm	r<@97O6<2T
^rm 99	iHKKFIILF@
^rm 999	dKMIKFJLAO
^rmb	FFIJEa^KX9
^rn	DGJHIR<7a]
^rnonth	]JKEaIDFW6
^rodrigo	a@aC;S;;R4
^rohan	fHITELAHM:
^role	FaGEEB9DbA
^roll	DWABZ>:m>2
^roll no	HHBJGB@nC;
^roof	FHISB:;?<l
^roofing	?BC3:=a@We
^room	E6,P"hFKKa
^room 99	EIGA<>]EEa
^room 999	AE9N:ZV[6X
^rooms	?@97835Z[c
^roque	FIIGDHPGGg
^rosa	CE?g@W;AFK
^rosalba	GHEFF<g@<R
^rosalind	TFE=Ci;C>P
^rosario	cGGE@O@Qa5
^rose	Q<65P-VHV]
^roswitha	;>?=C5(;8{
^rotterdam	aEA>Fc>7X1
^rouge	QGUB^<=ZBM
^route	5SS7[AK--e
^route de	EHEJI<EAHm
^row	7=HR/9+G?z
^rr	1@<9XR.=Oj
^rs	J-CWXA5-Qh
^rs 99	T6:ZP5C3aY
^rs 999	KCHAUDAI>m
^rt	6:d9PUE81T
^rt 99	EGBI^E8HDa
^rt rw	BCfEC=QAC;
^ruben	?DBh<;57:a
^rue	RX(W'MOFRL
^rue des	XJ/V--PQaA
^ruiz	<>C8/NaS;b
^rukhsana	bJTWC=ZB>1
^rule	AaHa5CW>YE
^rule 99	D^JB:IaG?a
^run	X9<SRg->X5
^rupees	CEGGN?V<@m
^rut	CFABCB;aE_
^rut 99	CFABCB;aE_
^ruta	GKH?HD1<d[
^rw	<>dAY8M=<H
^rx	@FDCBu>D?/
^sa	6<_9V96@WZ
^sabine	Z;@>ABf87O
^safe	9S?X_T3RL;
^safety	U?CR=65i9V
^sahyadri	HJaGXT:JWH
^said	GJF9aUFKBS
^saint	69<3<2[YaX
^sala	AFA;F87aBd
^salary	:JV<3;9?|4
^salary 99	HGILCJHLl8
^sale	796b*2Q:0w
^sale 999	LJNEHJGLJk
^sale deed	JIEoBJ>IF8
^salem	LYHMKcHMJ<
^sales	=AENJ94=^j
^sales receipt	JMOMJKHMMe
^salesperson	GGKDBFEKCl
^saltmarsh	HFJ;g?BECQ
^salud	SG@BEm;>F:
^same	<BKRaaR<7A
^sample	?Yk@FJ;?=D
^samuel	FEBV9?<aYU
^san	+S)&[HUS0]
^san marco	LKLLHEIMLe
^san roque	FIIGDHPGGg
^san telmo	BeCG:@I_B5
^sandra	aGI?X;7A?]
^sandra kay	aKMGaILLG;
^sandton	KHMJfJFLDB
^sanitaria	DD[HHg>BC<
^sanne	aEAaG]@:<3
^sans	EIH=G<acB7
^santa	=?<^:2Q6;e
^sat	7<7]7F,0,w
^sat 99	BFD=B=;??z
^sat april	JKKFKLIHDh
^saturday	AED)JGX^PV
^savanna	HHIC>EaEc2
^savannah	DDH_dCAGT5
^saver	aE[HZ@;@E9
^savings	<Y>3~9-904
^savings account	MMOLeLJMI?
^saw	IJJ?CacD8@
^say	AH[N9M;<VX
^says	BKJ8A=2^>n
^sc	FEOCP<WEk4
^sc 9999	KMLKK;ZJb:
^scale	FJGECAFGGl
^schedule	k:<J=JT?O:
^scheme	[FH=SA7DZV
^schon	?BE>D5U::l
^school	.;?"A<1~V;
^school district	IPHIJN9]a@
^science	FIFCID4q@<
^scolaire	?BB?A@6jUI
^scolaire 9999	HIHIKHA^Z;
^screen	IMLHMf@RI>
^scuola	HJG]GQ9^I9
^sd	AF;J@FbIC^
^sd 99999	DJNMDLKNFe
^sdn	OJIKIHJJSi
^sdn bhd	PJIKIHJJSj
^se	)>[_(QREK:
^se expide	ILI_KaA<IC
^sea	>WP:AR;OaD
^season	JNNJJ?KIIh
^seat	CC@C>;=T>n
^seat 99	HHDEE?ADBk
^seats	FHFEF;?CEt
^sec	aYAHEC@^@5
^second	/7Ea6OKXYI
^secondary	CGOEE=:s?<
^secondary school	JLIJIFEhHE
^secretaria	GHGZE?6S@c
^section	@HaF2YFMe4
^security	3gj<.2C8ED
^security number	KeJMKLKMIF
^see	1NP'Sa]LX1
^see you	GIK<c^?A;M
^seed	HQ]K]GJKI;
^seen	;@>[MW,S2[
^seguros	y978/--86I
^sehr	MF)H=9eNDP
^sehr geehrte	VN.Q3"bX9F
^sehr geehrter	4;@:R[b8WA
^seit	R37X:^G..W
^selamawit	HHKCE@>P>l
^selangor	LLKMLKMMLm
^self	RLR,.h=6KN
^sell	FHIGj@@A=S
^seller	<@EfDV1C<a
^sem	@?=;A80y5/
^semester	DGADD=>p?=
^send	5?BmPWEU(>
^send the	EJIUA?Ca<Y
^sender	>>B<f9UA8S
^senora	GJI?I_RXF:
^sent	57?aG;Q)Kh
^sent by	EJKaFZaGD5
^senza	CADV7:+@El
^sep	F?YX^A;IBR
^sept 9999	GJFHaXYJQ7
^september	GL6S=TNYZ>
^september 99	HIK[YDbD@9
^september 9999	:S;N(BQQ[Y
^ser	EHFBFEgGGG
^sera	FIIiGDTAE3
^serial	;<E:?:TRLk
^serve	GLMFHFVEEd
^served by	KMKMGEJLGn
^service	7^FR8M;L8h
^service address	KHMH@JMNMm
^service charge	EFLoXGGJD*
^services	."VSATQ/Cd
^servicio	=C:C>^3@Ai
^servicio tecnico	HHGIGB?HIh
^sesay	JMKCiBXEA7
^session	MIKLFJJfI@
^sessions	EFFE7@aAXR
^set	@EP<a[=??M
^settlement	a[Ab,85@a9
^seven	EIHE:BYWBf
^seventy	KMNCWJHKFe
^sex	29[:=q[12P
^sex 99	GLHIKjEII?
^sex date	HJeHK=YHH;
^sex female	DHNIJ?lDGA
^sex male	FH_JL;PDGY
^sex mn	MLNML:LNMh
^sexe	A@cAB@Z9<K
^sexo	4aT=;Pc89.
^shabnam	FL_HNZAC[3
^shall	@Ea]CPS7JC
^share	]67Us="2h"
^share in	LNLf<X<FIB
^shares	D7?(~845."
^shares held	CHKFjHFK@=
^shares of	KMMDdLIJLA
^sharjah	DfH@Y[C?W/
^sharjah trn	LhMJFYMJH4
^shaw	GGJC?B<IZe
^she	PA??Qa?a_,
^she is	EKKADRRXg,
^sheet	:<9aKe*8PL
^shield	cKK]EHCKH;
^shift	EIG<CV:Cn;
^ship	DCbBB4?A?c
^ship to	HHJHFFGKGk
^shipper	IHKI@EGJFm
^shirt	HIKIE;EHBn
^shoe	LMOHIGEKIh
^shop	O@@@QA/GTk
^shore	fFG3<<Z^I.
^shore street	aHI7??aa=5
^short	FEIE<[OF>[
^should	GJJ?>a?9WX
^show	VQF;7G7BWd
^show that	EHL??RBGCn
^shri	@Z]F89-d7T
^si	-43FMaJ^-P
^si certifica	ILGGJk;BKE
^si no	HKFF_C<WIS
^si rilascia	KMKHLeAFLE
^sich	38;5@,%dXc
^sick	?CC9=oI8a6
^siddiqui	FDYSAB7S@]
^side	DLEJDhP<:K
^sie	a.E-GcAN"O
^siew	_C?A@]YA4C
^sig	a51I*eCL0K
^sig ra	S<7U4G&R8d
^sign	1;V1fR=TDF
^signature	1,]6f;JJ:U
^signed	6=7Z]KhPC0
^sigriður	FE>AI[;De;
^silke	AFIEEk9IE?
^silver	?JE:@:a?<h
^silvio	IKIADF7CGk
^simone	@CF=A=M_:c
^sin	U88SU,aVa"
^since	1;P9kkF(Y8
^since 9999	9?X8a]A;7K
^since you	JLMEa[aG?1
^sinclair	GKJ]GaWFD6
^sind	jCB@F:*;6^
^sinds	W??5<O/9Z]
^singapore	OEbWYD:JCC
^singh	>Af<TRMOF9
^single	Hd=]L9S=S<
^siobhan	8?GJIa^7AM
^sipho	[G@BF>T=@d
^sir	ZXBG00-^_I
^sister	b;9'VH_G:N
^site	J>@qKI290N
^siu	HH_YX<@=FG
^six	=A_1XNWDY5
^size	<CLK6YKP9]
^sjors	CCE?B>=AAr
^sk	Ig:a;>5C;9
^skills	KMKIKHAhF?
^skip	LKLFFGIIGe
^sl	Q;b>=FHM7[
^sleep	HKKJJnED@:
^slip	=3M-1/(asT
^small	9=>,HXa@J]
^smile	CKJG=YHF>e
^smith	E?QNX:=AT]
^smt	K@=]L<Z=UM
^sn	CDbGZS@EC<
^sneek	CDD<CCZe>C
^so	P>@OSr:%BJ
^so much	HIL>b=A?9f
^soc	aZHJHIEJD9
^social	9nS/)7R.?T
^social security	:ob;7:9AL)
^sociale	Gh=IGD?DJ<
^society	h7>Wt0;/">
^socio	=ABEe@?HCR
^software	JKMJJIJJdG
^sohn	;CG:F9[A]U
^solar	FDI9=B_F5g
^solar ltd	HEJ>?EaI9]
^solberg	bGQGaC>@?:
^sold	=CC7;60A9~
^sold as	JMNIHKILJe
^sold to	DHHCGB<HEm
^solene	V?<V;XK44a
^solheim	JMHGJIHIJi
^solicitors	0?EPN1~7("
^solicitud	E?X=DB3@@j
^somebody	FIJaEW?<XH
^son	J5ZBLcP6:R
^son bhd	MMLMLMMNMe
^son of	IF_ZSFQAE;
^sons	DDIU@<PCaX
^sorry	eFGCN/54Ck
^sorry to	eKKOWA>BP?
^sorry we	JNNIIDHKHf
^sort	HIIF[JaJF;
^sort code	HIIF[JaJF;
^sottoscritto	GDA;BYg<E7
^sound	FHDAG@VFFi
^sous	JLJGLJCGFf
^soussigne	?D@;BXZD]K
^soussignee	EF@aFA3j7>
^south	?[<P>=S>;k
^southern	Z?fBTB?D7M
^southern cross	ZH]F[KFH;>
^sowerby	KMM[DFCId9
^spanish	JKKIGXCg;4
^specialist	_IQMEaDJB7
^specimen	EHeE]N>EC5
^spett	348-iTI26N
^spett le	348-iTI26N
^spinning	AGH??A9Fr<
^spinning mills	DIKFBJEKdO
^sponsor	:@f?AU1;UY
^spouse	YN@<WPY;GG
^sr	EFHFBPCeEN
^sri	=A6U]4]QIS
^srisuwan	GILKIDF>Dk
^ss	?CrA@@:??8
^ssa	CDC<CfU>E:
^ssn	F]GGBEXG]3
^sss	KKMLHaJNb8
^st	;KR?adZA-I
^st apt	WUCcP@QCA<
^st brendan	CED>?RI[:_
^stadt	(-i09)XP-V
^stadtbucherei	;?>CDA996s
^stadtwerke	ABE>B;=C?q
^staff	5<[6QG-Sl9
^staffing	ABE9a5J=fC
^stamp	A=:i9B7DXS
^stamps	JGHgGGMHC<
^stand	4::66GI7hZ
^standesamt	<A=;@6v6<2
^start	Q67X+%UQaU
^start 99	IIJTIFGc<I
^state	2Oa2@LZHUK
^state of	=BPDU?e<<[
^statement	)>67~]8K^-
^statement date	K<D=jkBG<'
^statement for	BDMEOeEF[>
^statement of	L[<PaJ?a+8
^statement period	GKLKfJLMFA
^states of	JJdKKHDIJA
^station	4;QK;L^4Bg
^station approach	NLOLJJFNJg
^status	JgN=AQa5<&
^stavros	DbFDY?Z<C9
^stay	3@hC/W]F%M
^stay with	HKcBGa[@=2
^steel	VDW68;;<=k
^steps	CGJ=EULBCg
^steuerkanzlei	GkJIIH?>A<
^steuernummer	HfIJHHGIFA
^stichting	>AA8^>5ea&
^still	DIIKA49VQh
^stock	MHK@cD;DE]
^stone	HILMBCEJHl
^stonebridge	DHIaFBU5a>
^stop	AH_=Ve8K?A
^store	VACRF9T@YP
^stores	JLKJHFJLHp
^str	Y;:l>R+34>
^strand	=EA>g.O=9d
^street	MWUf?SI7?H
^street apt	KKIeIKDLY:
^street invoice	MHOKCNNOMg
^strom	DDI@EFDHBl
^stroud	[CIE;=>B7i
^structural	FHJfB;>GCU
^stubbs	EJGUE[M:Ea
^student	*6DIL+/~9"
^student finance	EBKD<IGrB4
^student id	HLGIH<?nBA
^student loans	GIJBiFHIG<
^student name	LIILHYGcI:
^studio	79;^Qh'O6D
^study	AEa<AJWY:K
^su	49^F6<qW01
^sua	^BCR:649>d
^sub	FVOaX2ISd"
^subject	=QQFQ"<aIZ
^subject sample	OacIHAGFH7
^submitted	UFBZD:9EU]
^subramanian	IKLHcVJJC<
^subscriber	fCDC>L>D@Y
^subscription	IKL@EGEHFp
^subtotal	DGGLDFFKFl
^sud	9]AEC@,;6q
^suffering	INLIIhFFFE
^sugar	FFE:AU>A=i
^sultan	GJGHGBIHGm
^sum	g7?Ah-588]
^sum insured	jIMIGJHKF:
^sum of	5<?Ir/;73a
^summary	KO?6[l3;MH
^summer	DJI>F;=aUY
^summit	VBFeKE?G@H
^summons	JLIHKGhJI@
^sun	GIH?FDAVFm
^sunday	VDDN;V4,N_
^sunday 99	MNMMMYLCa<
^sunil	HBBDBAABad
^sunita	HH];TW?GEZ
^sunrise	MCBAKB:bXK
^suo	>FDfD<^>H6
^suparman	CF8G_C]YE8
^superior	HGHCGEqEC:
^superior court	HGHCGEqEC:
^supervisor	FHKF<Ea;UX
^supplied	IJKFI=<d2a
^supplies	FFaEg@;GCC
^supply	ARB>@:<CHv
^support	BDJEBW]X9L
^sur	8X9;V72_:Y
^suraksha	iHLJFHHMF<
^surgeon	HKJEHgDGFN
^surgery	:D?9?}25KD
^surgical	^JFLI<KK=[
^surname	8U|07>MQ&E
^sycamore	ADJU><J]@a
^syed	JIFGEFBIFg
^system	@GK=?B>FZo
^systems	FGGYAE9[_C
^szabo	?FIZ<AW?PR
^szczepanski	JMMDKCDjC<
^t9	UR6,X6)aMP
^ta	JJJHF<FEHn
^table	^DFBC_<=PS
^tablet	EHGCEqCA?4
^tag	N.1WJTG('c
^takaful	lCEEBa?F8-
^take	6=<STbICa:
^take notice	MLM?JLiMK@
^take the	GJIaZL8;g-
^taken	N;FJWZ;%6b
^taken by	EH5C@]8=Aa
^taking	FIHXC]8EZO
^talk	AFFU<Ki=W:
^talleres	CGHEDCfACV
^taman	GIIKHHILJq
^tamang	CGXHI@@Ta;
^tamsin	GJME?HFLHn
^tan	NRZ78_K?EK
^tan wei	VKbADI;KXF
^tanglewood	FJI<dXYCB3
^tanner	KCMeLKIMLE
^tannery	GHJ@CAZ4aa
^tannery yard	MNOJJIMLJd
^tanneurs	UDA@GE:;eR
^tante	CF@AF9[@@c
^tarif	aB@AB;;B8a
^tariff	JGIIFFIKHh
^tax	5~A40B58D8
^tax 99	LKMMIKINLf
^tax 999	@kAS;??DZ-
^tax and	EVI6FEGC>h
^tax bill	GiJTDIHIB1
^tax deducted	DqGE@D?F88
^tax office	?r>9EC7F@D
^tax receipt	GnDCGIJKH3
^tax return	IjJJHJGKEB
^tax withheld	EfKFaHCG@=
^tax year	@w?CCF9F:7
^taxable	FjJ@AFCFQD
^taxpayer	AjS>?:.;:R
^tb	JKHHLQBDeD
^te	D3DFa&XVJH
^tea	?BB?WQ57Ij
^teacher	@C@Q=9ASa^
^teague	JIK;ZS:<7c
^team	3]>/RE(.Rh
^tecnico	?@:A?3W_?Z
^tel	>SA@E[DSCe
^tel 99	HGEJHCTVEl
^tel 999	6e??BSPSLO
^tel 99999	R>]@[Y;@U7
^tel o9	NMLKKLGLLd
^tele	GJgHHFDHF@
^telefon	WfIETC>G?5
^telefon 99999	AgJGVFAIA9
^telephone	@TD<>aBd3O
^telephone 999	KQMJEJFMJg
^tell	>ED[PH0_<V
^tell you	GKI[C?AlM-
^tells	KMM@HjCDID
^telmo	BeCG:@I_B5
^temp	KNMJK_EH:]
^tempat	B?kBA7'b@9
^ten	<CCNRe0G7V
^tenancy	767~/;-=76
^tenancy agreement	GDDjHJCJFA
^tenancy deposit	EIKmDKEKJ5
^tenant	4)7~"0#B)?
^tenant name	ICFkEDDIE9
^tennis	LMNLLLHLJd
^teo	AKDGEU<F][
^term	>P9_4LIs%8
^term 99	WGK_9IZJH8
^term 9999	GCJH@EEeCP
^term of	IGKSDJbJJ<
^termination	IGLcGI]IC8
^terms	LEIf8D9IAb
^terms and	LLNd?LMMLF
^terms of	SKMaLM<MLQ
^terpstra	88:a;.+aVG
^terrace	;>WXVR'MHT
^test	6PRC5u)RP8
^test due	IKFHLiFGK<
^testament	?BE7A=t73O
^tevita	HGFDGc;YDN
^texas	FJQTH?aVB<
^text	DGH[I=S?7X
^textile	CKIEJZ=Gg6
^textiles	ACI?^G]Ga3
^tgl	>@a@?6];>E
^tgl lahir	?AaB@9^<@5
^th	EGMFFFFMFj
^than	EIJ8?GZX8b
^thandiwe	@FFb6R3M6a
^thandiwe mokoena	CIJZ:A<F?f
^thank	c=AM(A,ZDd
^thank you	c=AM(A,ZDd
^thanks	RADFVE97Nf
^thanks from	XIL??GIGHe
^that	<<9MFRbhR>
^that am	LKG[9F>BAg
^that he	FJJ=CZ;XaB
^that it	KLM>A<[CAa
^that mr	ILKcCPABa7
^that mrs	EFKBaI<:@d
^that the	F7F>aDw@1<
^that we	GIIWY4>RTP
^that you	9BFD7XJZg<
^that your	HLKE]?BgC8
^the	HD>LKBR]Dl
^the 999	LNNfFEJJJB
^the 99th	?E_ST;GGTH
^the 9nd	JMM[JD:UE]
^the 9th	GIJgPE9EZA
^the above	WZ:LNgI3E3
^the account	EIL@gFEDAQ
^the agency	LMNEJIeKO?
^the amount	?RJ^YF5FXH
^the annual	EKJP?ChA?J
^the applicant	FH@>E=gSWA
^the back	]LI@aCaXC.
^the balance	KMMKgLGKG@
^the bins	MNNDKEGGJi
^the boat	HLMA?CAAAr
^the car	BCIM@:@PBi
^the card	BJLFCYBIBg
^the child	EOAFHMPiD2
^the client	HJJSDCnC>3
^the cottage	LMMZFFBe?7
^the county	GJL@HGgIDR
^the court	MKMGFKgLG?
^the day	EGFM?6j;:N
^the death	[LLcDG=D7T
^the degree	KKKCGG<lFC
^the deposit	CJJaYA8:;c
^the driver	LNLHKKFKMd
^the employee	JdLHHMJLPC
^the employer	IeGGJJDLRC
^the enduring	KLMJJFHeIE
^the estate	JLMDHJiHC@
^the first	WDEVH0Yc+E
^the flat	LLLmEHHDB:
^the following	Q>NQdCV?.N
^the garden	LMLAIHGjA>
^the holder	]I>AXE6[GR
^the house	GLH_DAXX?:
^the income	GjHJGKFKC?
^the key	JKJ>E<B=ae
^the last	]JJN?CLE6_
^the late	5GJ=eBUCUF
^the lease	KLMiHK>IIA
^the loan	GKL;JJCGAo
^the marriage	LMFJLIiFHF
^the money	GKKS@=?DFl
^the name	XaGM4@[9;N
^the new	IJJa8>9=4j
^the next	JMNUK<?[@^
^the office	DIEVHWOg91
^the old	8>CT3)XJaR
^the period	SBICWF>D@e
^the person	WCB>BW]DW5
^the philippines	IHJFFDo>D@
^the policyholder	dMLMNLFKLE
^the position	ILMGBFCDmA
^the post	JLKBGCaBd8
^the presence	HJG;WFcBGS
^the property	LNMm=I;IH>
^the pupil	HJBIJD:mD>
^the register	II<TIFjEG>
^the registered	AJK8jHQBBF
^the registrar	GH?FHEShE@
^the rent	KLM]EE_[D2
^the report	YG@QB=gS@2
^the school	FKJBI>Un>6
^the state	JaRA[G9DEL
^the sum	5<@Hp0<81a
^the tax	FgHHGEEFDM
^the time	gGI;@Q2S[9
^the trustees	CKHUC>;W]O
^the two	KMLHJGAdHT
^the undersigned	HKIAAGnQA7
^their	?BD]U/@=7i
^them	=ECaS]YGM:
^theo	JKI>E8QaC]
^there	;HYN:YESa;
^there are	LRMUJTHH_;
^there is	EJD:FPUTA^
^therefore	GMLXG?_VD:
^they	YEG[;/56P_
^thi	W:a^7F-6/a
^thi bich	TEEBDGAC@i
^thiago	GEBDXaaCG5
^things	LMKBGCNGDl
^thirty	BFHAZ8BS?a
^this 9th	MNLeJMEKKG
^this agreement	IKLaDFfGA4
^this card	TAs92B18Y8
^this certificate	eXD?T<.X7Q
^this certifies	IJIEaJ5Ua?
^this deed	MMMgJIAIID
^this is	ZLFI8QLZEN
^this lease	MNNeLM@LLD
^this letter	DEIAC]7ZMX
^this morning	JLMYB^^CC8
^this office	IIGXF?9Dk4
^this permit	FFFZFA>@Ad
^this reference	JMNKLKLLGg
^this year	]EJ;E@ELaP
^thomas	L;<Ai?RHCL
^thomsen	]EDBE=@;8d
^thornbury	JeN@FJIJDF
^those	JVLa]@<YF0
^thousand	:;<Px6OJ/C
^three	4B9*J[Q^NS
^three years	?H?@C=<d]2
^thrift	DYJAfFBIB=
^thrift society	EJJGgGCKE@
^through	FSDZME1:Y]
^thu	@E<DE:>]VS
^thurs	KKMGH>ECGl
^thursday	8CaN8eIE.O
^thursday 99	HLLXJbDXD4
^thuy	GIFCF@?IHk
^ticket	7;06P>,N-~
^tier	o?GED>:CA7
^tijd	GII^HY8@^7
^til	4Z3094b]X*
^till	FJJCA>EE@x
^tilleuls	FEFIG;DWEf
^time	U?3"KWa[NK
^time 99	:<53aGY:R[
^time 9999	GKHIKGgJJ?
^times	BDa8=a8O9I
^tipo	E^L@CG9EE[
^tirne	HGDGHNBGDe
^title	II4~>;B53A
^title escrow	JHMiBJHLH:
^title mr	ZTGJI@]IB<
^title number	IIIiHK9HJO
^titled	KLMJJFHeIE
^titulaire	;?JCfC<@_7
^titular	T53Zi1C96I
^to	KC;MRBLPXd
^to 99	fMMYF:,AZD
^to 999	CGH;a<;BY[
^to any	DJEDB?S@Bk
^to appear	LK_KIH^JH9
^to be	ZY8=C[j&>?
^to certify	CJM8GYFZOR
^to contact	aYKIIWDLI7
^to deliver	LKLIIHFKJj
^to drive	dMLMNLFKLE
^to enter	MMNiKIIKH:
^to find	KMNgD[ECG5
^to have	EIIVD8V?aP
^to inform	IKJDHFCo@:
^to july	HHLaDDCY^6
^to june	OEJFXG>B>f
^to know	FIL<a6<:Vc
^to learn	fKL>WGAG4O
^to leave	LNNFJ[OaJ<
^to look	aJKSC8aA?K
^to make	LNMHLEaI_:
^to march	SLKKHHF<cN
^to mr	FJLGG=Ej3U
^to offer	AHH]9?:aaB
^to pay	XBF<b6d4+O
^to put	KLMHLQBeJ7
^to see	AFH6aX9PTK
^to ship	IJJJIGHLHf
^to sign	JLKF^IVZE7
^to stay	BKb@CbZ==-
^to take	INMDKQGCFf
^to tell	GKJ^DCCfP0
^to the	;UXDQH>JLZ
^to whom	=D@7aOQUYC
^to you	e=JP[9>?T@
^to your	@@CG^6a2g@
^tobias	@BDPLMc<5O
^tochter	@AH=F>Zi@+
^today	8@DPjr-6V-
^today you	HJMC?eHIa6
^told	VFBP;_O;KN
^told us	aIIAB:ZEVL
^tom	FAD7??Y;;m
^tomador	mCDEB;@CBD
^tomador del	fEGIEEEJFG
^tomorrow	KNNcGWKIF9
^too	<YF1:AUIRc
^top	;EDh90PRLI
^top flat	HLKfFFDFFI
^torrealba	aIIHGHbGG<
^torsten	<FHBHf<b?-
^tot	8=A8?aV=4]
^total	2M65L.ZLg[
^tours	DFD]C<<@@b
^towards	AGHV0BQD[[
^towers	EIKkCB?ES<
^town	Gc2/IGJ9Sc
^toyota	JAE<VG7GEm
^trade	=ZV,Y:0:aN
^trading as	_CD>DFWG_:
^trading llc	GaaBYCCD[:
^traffic	9F?FIGeIE[
^train	JKBJIADIFk
^trainer	CEACC<?Mk8
^training	75501'Wx]"
^tran	Z<6XaU4Q0E
^transaction	BFI]dFIJC8
^transcript	DG8IFAViBA
^transfer	160Xo/"YDS
^transfer certificate	LMHZLH;aKG
^transferee	IIKUgHCED8
^transferencia	??::o@4DBO
^transferor	IIKUgHCED8
^translation	?D4OA6iL=U
^transport	1S@4:['66n
^transportes	CHH>E>Q9cN
^travel	^;W6R(BSCa
^travel insurance	gLLIJEEKE=
^travelling	DDAAAZ4Y@a
^travelling with	HHDDFN<aCa
^tre	ILKC]EdED7
^treasury	BYF@D?9Be7
^treatment	-;>4,pe6,K
^tremblay	QVKIHIEaC;
^trent	HFMSjGEKB7
^tres	BA?:=>GVY]
^treviso	DE=DBg>FZ?
^trial	FKH^I:bB^,
^tribunal	BJEDF;sBA3
^trinh	EFKHDEDK@i
^trip	RLKHIDHHHg
^trn	LhMJFYMJH4
^trois	a?BA?A8YUO
^trot	HGH@D@W9Af
^truck	GFGCC9aa0T
^true	LMHFHJgIKD
^trust	/69A^aTG[>
^trustee	HHKB[D]ZC:
^trustees	7GCM:6CXo<
^tu	ETD^_DAEI6
^tue	>BA=@06XeS
^tuesday	<A@?NTQOe?
^tuesday 99	ILL[AZ<:9a
^tuilagi	UHLGIKILJd
^tulsa	@JKaDX<IAV
^tunde	FFFCeRBJEI
^tuning	JGLCFDHKGi
^tutor	GAIG=GkS7;
^tv	fE8C<W;?D7
^twenty	HJIPBBSFDi
^twice	HJKC]gAAT.
^two	<=JS]RVU0L
^two hundred	KKMLdJ?GUD
^two thousand	IJE=YFaXB9
^ty	@Be:V;9@<[
^type	@1e:bIG5UE
^type of	ZJaGVD?FW;
^tyrell	F;g<@>aD;3
^uber	+N:aHGZa*:
^uber die	>:BZD9a[<I
^uci	LKhLLJAIJ@
^ufficio	;WV5<Ki26)
^uhr	fAB]@:Z9<1
^uit	>B;<E=b;TK
^umbrella	JKLJJAGIdK
^un	19Og[AKL0=
^una	=E?TZaa:?(
^und	4O'^"19>Mq
^under	,J=aHQDN=d
^under 99	@X=QEW7@:]
^under the	=DBJ_;N^+W
^undersigned	HKIAAGnQA7
^unfit	IMLIJlAC<@
^unfit for	KNLKKfCGBG
^unified	GEGGF<aXZA
^union	:I[Ub8R9A:
^unique	FPca@C?ED9
^unique identification	IGeFIFGHID
^unit	7>RaFcF"BP
^unit 99	<YEcZ1K=5J
^unit 999	ZKM<GIBHGh
^unit canal	MKMGLJMNFf
^united	@@jA?>S@>W
^united states	EF_GDEAGFg
^units	<9D;jQ>XNB
^university	5<X.6F"~I.
^university of	=E;:@52wV4
^unless	AHJ[5_7?XL
^uns	X?E?EZ497_
^until	=3_@SAOAk@
^until 99	G=K5KSI<aO
^until the	LMMIJJHFfH
^up	89JMXMOa2L
^up to	?C>2[CHh*S
^upper	<CHb:IbOQ.
^ur	;CaaA=]DA0
^urgent	IKMgG>FIEE
^urn	JMLMFJKLIh
^us	PPHFJA@=hV
^us and	KLLBEeDDAW
^us as	MONLJCHEgE
^us on	KMMDI<LFCn
^usa	QFlAM?6FCT
^usd	EDaD_CBH9W
^use	TOHnQORE6%
^used	CCF5TO:?Bn
^usi	KMKHLeAFLE
^usi consentiti	KMKHLeAFLE
^uso	FHZZIW<FGA
^utama	LMLMMLMNMe
^utility	KJKI@HHMFi
^utopia	CBnFD@?EE;
^utrecht	U?B>?[@E<a
^uw	O64SaH"GM[
^uwe	nEGGGA;A5A
^va	C<_a/LK4>R
^va9id	HHAECa;E?a
^vaccination	6;,9>w.1:[
^vaccination certificate	?E<FFl<DEI
^vaccine	<@2BDz4?D>
^vaghela	JYKXHI^KF5
^val	aG[D>CDA8]
^vale	;><3TLMh5I
^valence	BDHEIFFGCk
^valeria	CGSHI:JCGf
^valid	g"Y"+5?9aV
^valid for	EJ[BDBhAD9
^valid to	k;-;8+.AaI
^valid until	09Z2KUJ5ZY
^valle	FA^[FY:FG8
^vallees	]EABaDAD[6
^valley	E57OGI'@Ov
^valuation	EnK<GM@KH8
^value	9HCUr?9B9@
^value received	MMNIeLBLL<
^valve	IHK>BECJFp
^van	C+==<bM,8i
^van de	@FE4D>-YdV
^van der	X4R+9h+.IJ
^vance	JMKILhEFI=
^vanessa	GGIGaG=4Fg
^varghese	PGCNE;VE[O
^vasseur	@ECADe;;=a
^vat	<T==3Z*B)s
^vat 99	EFJG?I>LHm
^ve	MDVW6R]1.>
^vehicle	bG8%:@K64w
^vehicle identification	OFEHJHDHKe
^vehicles	LFGGJLBKLh
^vehicule	[@:CBC9@;l
^vencimiento	6eFG8A>BAV
^vendita	AFB]E7;=Fe
^venkataraman	IGHBb=Ee<3
^verhoeven	iB><<>;@>S
^verification	?]D;Z:NSX4
^verified	BT>;A;W8d3
^vermaak dlamini	DGI@EAZS[:
^vermeulen	CFF]DB;C?]
^verres	?JIKI?IIFh
^versicherte	h<C?@c6=:+
^versicherten	FKGIJi@FIE
^versicherung	q>DDC;9C@9
^versicherung ag	q>DDC;9C@9
^versicherungsnehmer	nFG@F>>D?7
^versicherungsnummer	Z6DEA=5Bp0
^versicherungsnummer 99	7:EIFD:Gq8
^versicherungsschein	jIIFH@FJ@;
^vertreten	@GJ_I;S<a7
^very	DJGPA5CXaP
^verzekeringnemer	pAACC>@B>3
^vet	T8R@5R-55d
^vet dr	UJKKI<GHJa
^veterinary	8=<<R=6:Os
^veterinary surgery	EKILL<IIKf
^vi	<<A88Ocf8=
^via	e""QS*CT?Z
^via dei	7@:h34Xa9=
^via del	>IHYD=;CEf
^via dell	CC@EB9CEhL
^vic	V<JX3BaHTC
^vic 9999	V=KY4BaHU@
^victor	FDGADCBFDn
^vidya	JLGKGGEdIL
^vienne	eGG?J]B?F7
^viernes	>;D<8?S9>h
^villa	8W6W7EWOMQ
^villa 99	J_HVEADZX6
^village	5;Ua1BLJ/_
^villanueva	ILUKJTH_J9
^villasenor	ZAE^8Ob@>1
^vin	O>;@@F9EEx
^visa	:=o9G5T51S
^visit	0A4I1~>Q-I
^visit 99	JMJGJdCBEU
^visitor	DCaBD::<?a
^vivienda	HIGgGFQHI3
^vla	>gR6;,a@;-
^vo	@BBY?A:@Bh
^volunteer	EHiDGO:U?9
^vom	aIH.?K"^TN
^vom 99	f6;9HX"]Y'
^von	"(D'QE^f"R
^voor	K2]L0)B"Zb
^voor de	8?@2?9Q0^d
^vor	U@B[A3a::K
^vorlage	BBC<HXJ9=c
^vorlage bei	GIJ@K]P<CT
^vorname	M1P(AVi%(J
^vorname des	GKHJKfDGJF
^vos	XaYB>BAAZ0
^votre	e15Me-#[)>
^voucher	EFGB=BFIOj
^vous	5>=TTXPX1D
^vs	DGGDB[fICB
^vvag	rEE@E<8A=2
^w9	I;KaMZZKI5
^wa	A>WaFT7DWN
^wa 99999	HJYJM?HLGd
^wage	FJGKEJHIfD
^wages	B[F<=D[F^F
^wait	FKLFC:CBWi
^waiting	FKMDGeFFCT
^walter	?EDGGeCIX?
^wambui	EIHGJ;TGId
^wanjiru	>ZP>:?VMFa
^want	O@>^JPN2HR
^want to	;HD9Zaa?V4
^wants	GLLCDZAB=f
^war	<DHDH^8:[T
^ward	=]N5=hEM1K
^warning	HKLWSS?Gi-
^warranty	1>8U60I;:u
^warranty card	EFBEF@CIKk
^warsame	d>S<QN3:7>
^warsame jama	fC9BS<9?@F
^was	A>9F6ZLOO^
^was employed	LMNKIHGGdC
^was good	EKMA[<>A=g
^water	1#EX)UZ-Fd
^water charges	E1GYJCAK>h
^way	3JNbNULI-M
^waybill	HIKI>FHHFm
^wayne	GLL@FGAIdU
^we	]7=Pb;"VJc
^we are	IAEDT77jSK
^we can	]JJ?D;;_>P
^we confirm	GKJC[E@DCg
^we have	eQAPR5M+?V
^we missed	JNNIIDHKHf
^we need	HLMGHV]ZD:
^we shall	GJL><aCCXY
^we thank	hMNCIIGE@D
^wear	FJdFH?>WU>
^wed	<@=:<]/cc7
^wed fri	IKGIIc?G7X
^wednesday	3?7N20&BnK
^wednesday 99	KMMgLCFE]5
^week	.7W=LR"BmR
^week 99	HIKIBOF[i.
^week and	EHI=:a?1Ud
^week ending	LMLKJDGFj6
^weekly	:BBQ>WJ:o0
^weeks	>ECC1a^17]
^weg	<DDWDMT:9a
^wei	K<XNMX)9WY
^wei ling	NGIJHPGLg?
^weight	DHVHDc;AEZ
^weir	HFHeE>AHDV
^welcome	?HH;V<AAWa
^welfare	BEQWAO?:@_
^well	AED9[d6/OW
^wendell	DBC7FM6?jE
^wenn	>CG@D]a9AM
^went	GJJ]ZT<<?M
^were	NBCD5Y/*fY
^werkgever	FHG<EB=Am:
^werknemer	FHG<EB=Am:
^wessex	EGKG=HAIXe
^west	MG;8OCKYVW
^westhaven	DHG9DbKBBZ
^wharf	SQE;BJaEOI
^what	D9:.ZVa69^
^what happened	IJJDI[5E^P
^what we	BIKSc8]DA@
^what you	]FI?g9_B23
^wheel	HKKEIEDGEf
^when	[::Q'8@aBd
^when the	jJMCG?BFDG
^where	@WD39Q7OOj
^which	6WQ['>X[<J
^which is	IG[VHAa<C<
^while	BHIM?N8MRd
^whitby	KLYEEIfEFB
^whitcomb	AELI<YIJDh
^whitcombe	EHT9A^aY;A
^white	DED99<7=;~
^whitfield	JHQEEIX[a8
^whitford	NFAX@^;@?W
^whitlock	HILBIETJAg
^whitlow	PIKfF7?EAR
^who	[M3)A[7[XL
^who can	LNNHJ]DDf7
^who has	HKKDIR?hFA
^who is	aLKWG[A[>.
^who may	]HEI][:D@8
^whole	cGHWF=:A<[
^whom	:A>/XOEYTW
^whom it	ADA9PPWVZC
^wick	KNMhMGGIJ:
^wie	FEGEI@=DBn
^wiebke	;?DCHBa><_
^wife	/75[B]X.]G
^wil	>HF>HA2=]c
^wilhelmina	=DAdA?a<:;
^will	2>>I^L]_JI
^will be	5<@JWO4BW^
^will come	EIISXT<>ZG
^will not	HLMDFNSDDd
^will pay	JLKAoE<XA/
^wills	KMLFIHhJHF
^winifred	UIJ9XVLC8X
^winston	JNMFLCRJJf
^wir	S;=:^W053^
^wird	@EG?H6Z5aR
^wire	LLMeHFIJID
^wish	BJECCZ6Cp0
^wish to	GLGGHa>Kc7
^with	NM<@HTOJJ[
^with all	aKMBHDEcF;
^with distinction	MNNJLGHdIB
^with her	INMIBQc?X9
^with him	MONEM_H[J:
^with me	FJa:D=a:<O
^with our	MMNKdKHHFK
^with thanks	VGI=9@DDCp
^with the	F@DB5FV@Gm
^with us	@IH@aN:R_C
^with you	ADBF<La7ZY
^with your	@GKUJ;@@:q
^withdrawal	GMHIpHJL@6
^withheld	CdICWDRET8
^within	=@CSP+V2Od
^within 99	DEFS<9]=2f
^without	QECSQX2,WY
^witness	ILIBfWaA?3
^witnesses	BC@a@AaCZ5
^wks	LJJKKBHLBj
^wltness	IHIBD:dEZ7
^wohnhaft	DGI[H6eU>+
^wohnhaft in	KKLBK?aaE7
^wohnung	ADATG7_9>Y
^wolfram	<@FBE69=lO
^wonende	EGH[FEZ<[4
^wonende te	EGH[FEZ<[4
^wong	V>C<aS^C<=
^wood	JHGhHHAJH?
^words	IIFC=B<gEa
^work	2T^"NXO;UG
^worker	Q=_7<OD3h<
^working	AACST7.V]V
^works	GT4N,=O*oE
^works no	HFIAE;ZGc6
^world	ILLHIGFIHe
^worth	LNMDIAGSHe
^would	8C@a1-Q;hY
^would be	KNN]HU[CC7
^would like	EKJ]D9<:q7
^wren	@?E98[7Z[R
^write	aFX:S/YY.I
^written	DIFMDX6Ba^
^wrona	F?HZCBB<aQ
^wrong	FMLBH<9CEp
^wt	BCQB^a?C:I
^www	ARJ[kDBH@D
^x99	EKLGPJDIBe
^xii	GHDaBF>]W:
^ximena	BChB^A0BBM
^xx	IRE:O/bVEK
^xx xx	@?NFE8a]K@
^xxx	Fc0(N8CPVU
^xxx 999	9ZB9T;Q8:W
^xxx 9999	J]FFHYEZW4
^xxx xx	TZGFUDZHR3
^xxx xxx	<CFAY8=[;c
^ya	FB^CDF8C^J
^yakima	KMLeK@IKHI
^yan	GGLDhHHLG>
^yang	A>;@BdI_@3
^yard	>TC*L+49@~
^yaris	EEF5UD@BDl
^year	Cv@,;.QfFC
^year 9999	Ax43>:A[G<
^year of	@Ba>B@SM:T
^yearly	DaKUO6>ABW
^years	P9FO(]E]QG
^years from	AIUEF?;Ta<
^yellow	GGA]ES;a@@
^yes	2=7U5HoR)M
^yesterday	GMNEG:I^Ba
^yetunde	GJICeGTKE:
^yetunde balogun	GJICeGTKE:
^yoder	GGIH@T<?]Z
^york	HIZC9S8BS_
^you	LC?JDM2NVo
^you are	5^E=PNKE@b
^you asked	BaEC^N3Y-K
^you for	g>B;*.,aJe
^you gave	JLMDG>JSAk
^you get	JKL@FBCGVl
^you have	@TR"PR;cMP
^you pay	aKLA^aFED9
^you that	DFEY>N5q/A
^you the	DHJh9>X8c.
^you to	:FE-RW01fW
^you will	HSK<>C=?lD
^you would	JMMHH<^Bi3
^your	L@>>^R7NNb
^your account	:NGNe:=@9Z
^your application	JJHDEHZDh@
^your card	FLIJCCFGIk
^your child	KNNKJ^GaG9
^your claim	mJLEICXHF6
^your daughter	GJJ:CZ=o5?
^your deposit	LNMmIFHFE8
^your doctor	JMLJJjDIH=
^your father	aHH78^7Q7P
^your husband	XJL?>ASDFd
^your letter	cHKX>3>a7B
^your name	CCD:XR7PUY
^your own	8@C9].TZXM
^your receipt	HHMHIGLELl
^your street	JLMEHCKGFm
^your student	FDKG?FGnE8
^yours	EJK[=@:@>j
^yousef	GJ[IF;HLGa
^yr	EGD]G<DIFa
^yrs	OC>L9cQPX1
^yu	DIaGXDVGE;
^yusuf	?Yc;D;4Ua+
^za	774<8I427p
^zambezi	L^KKbLFLG7
^zeit	_EBAE85e=A
^zielinski	HHKADHEEjB
^zijn	<B>U?POPLV
^zimmer	1XXR=3")/k
^zimmer 999	@_IGGE4GB_
^zip	DcBFGl>HT2
^zip code	HaFJJ^DKX:
^zn	cDH>BB9E<U
^zo	hBB=A@5?:T
^zona	CD@^A=8BFb
^zone	?=Y:@>7C;l
^zoon	CCGBDY=@?g
^zsofia	DBCAB=VCCe
^zu	S5@V:KYTN=
^zum	%-8TTT[+r&
^zum 99	CBIEaE:@f6
^zur	8=>7=SE2Yd
^zur vorlage	BBC<HXJ9=c
a9	79X243>f'q
a99 99	GFJGVIcJH:
aa	78lQP2?9UI
aad	FFR=>=BCBe
aadhaar	FDmDEDBED;
aadhaar no	GGiGGHEGF=
aan	?S+KO[9M3_
aan de	2:8MaWRLKI
aantal	<<>;>>5>[e
aantal omschrijving	DFFCEE>E@g
aarav	MLbMKF;_KF
aaron	HS^GHYPJH:
ab	H9N%]Q6GKY
ab 99	:;DCZ@3W<b
ab dem	X:D<P3/ZRW
abbiamo	>FDfd<4?E.
abdirahman	d>T@R85:8A
abdirahman warsame	d>T@R85:8A
abdullah	dFBEDRaB89
abena	TGK=VYPV:I
abernathy	C@DR=R9?aV
abn	<6Ha0P>aVP
abn 99	<7Ha0@>aWU
abogados	DJJBEFk?D<
abonnement	AFEE?EB@Ar
about	@N>f9eQE>N
about 99	<DEH7^q;73
about any	FNL_aXELH7
about the	7K>m0QB+OZ
about this	TaKCCVUJT;
about your	ZGKDHACFIf
above	RM0YXO^F>B
above 99	PJJGJV?dE:
above are	JJKChHKGF:
above position	JMNGKLHIeC
abrechnung	VO@fB7,:g'
abrechnung der	A?F^F?>Dj.
abroad	?J7<BYWV8^
abs	<>Z??:[W8R
abschlage	CGJDAHHIAo
abschluss	@IMGW;VFd6
absence	AJIAFgBLX7
absences	HHJFHA?c[:
absolute	KKJmHJ?II?
abt	>=C^E=0._Z
abteilung	JMMLMdFIIE
abzug	;OEDD]:G<W
ac	>@:cK60W2^
academic	@N@F?@<w=5
academic year	FDKJBGFmB9
academy	41O0.+)zV5
academy of	MNMEJEGiF>
accept	_9F<VEOJVK
accept our	SCG89X/:Ni
accepted	U;AK9MQ75l
accepted at	MINMDMI@Je
accepted sign	IHMAD=IIFj
accepts	RIKYHZYF?9
accident	~@@=8YL<5)
accident 99	gLHJKKFLG@
accommodation	HLMHAEdF<Z
acconto	@AA;9X48;q
accord	DGHDBF?DEq
accord date	JKLKHJIIIg
accordance	JKGdHVWGG=
accordance with	KKGdIVUGG=
according	YGFSBR-Q;f
according to	YGFSBR-Q;f
account	BF>:~8:85n
account 99	QBD=hW9D<D
account 999	99B(X=V?Nh
account 9999	?BH?kC;EWD
account agreement	JKLIfLINK?
account at	RJME>I@BAl
account balance	GJLHeJELFL
account ending	=>LIeHILMP
account for	LMOMgKIMG;
account holder	??>;d>X@;U
account in	bbM?9F@DFB
account information	JLN[_LLNK<
account name	ABDAn@AG<O
account no	@9?QW80DQo
account number	:aJHsB9C<N
account of	Z<I>YS]?K9
account statement	?@F@}BCG=2
account summary	FGLIgHKMHD
account with	DHJBpF@AQA
accounts	,K;He=U*aL
accounts officer	IKHZIK@Lg4
accredited	IJKEHWDfF?
ach	C@LGdHIL@X
achebe	DJFCDUPJ;a
achieng	A@D:36ZgUJ
acht	DDGaFB7c?B
achterberg	;=DT?KJY3a
acid	KKJKLdFJGG
ackroyd	VJIEIWBBa4
acompanante	CIDDFhEAI?
acorns	=B@;AIR_ZG
acorns nursery	@EA?D6ZKaT
act	<LI[?Gt53K
act 99	JIL^JJ8II_
act for	>FGX89t?92
acta	@cO<7=]4<J
acta de	IHSBHDhBG4
acte	?D@XEaf6<1
acte de	FGD=HFmAF;
acting	KPKfBGYBV3
acting for	KTNfKLIJI;
action	P9dTB=MEV?
activity	F@GP[E>m><
acts	MMMdKLLKL@
ad	IH^O[DT;:4
ada	B?9<C]4[e5
add	LEKLUP9@:f
addition	PKMVXKMI]8
addition to	OKNIZMPJ_:
additions	GHLKlLKLH<
additions 999	HHLLiLLLH?
address	EWXhB=W9BU
address 99	TFRU?GP<7]
address 999	RBKX7OHD_P
address 9999	A?FaLP8HcL
address city	MhFFBa>HFB
address including	LeLMJKLMLG
address no	SXPDHAeHC:
address of	QNVdA;@Ca8
adeyemi	UJ?OQa<E@P
adeyinka	FJaFE?8EGi
adj 99	JLKMJKMMLg
adjustment	ERGI?jFJEU
adjustment 999	HKLMCkKNK;
adm	?:<>4JToI=
adm no	E>EG;@?o@J
admin	FFJa5GFIaQ
administratiekantoor	6a98;4h90=
administration	0^F'I2cN9b
administrator	;GKB>B;Ada
admission	E>a><^0f0,
admission 99	HGZIHdDAG@
admissions	CFC:A89x64
admit	=CYD@h8ADP
admitted	EJI?Ek;VW2
admitted 99	MNNMMfHJJC
adres	Ta"YS%R'"H
adresse	D6^57;-8Yh
adult	4>RKPIAE,o
advance	:BCN3Ua:Cb
advanced	JGJIaHDaE7
advice	C3?a]O;<OU
advise	aLKFHTGaE;
advised	J^ILKZ^HB7
adviser	ZaY>cB:U=/
advisers	Hk^SGGCID1
advisory	aIF^KGFJA;
advocate	LKMbIJaKJ9
advocates	HIKAEInJG6
adwoa	IJJgIEOCG:
ae	A=pRHA6:;Z
ae ee	MMKMMKNNNe
aed	Ac9Za6>c63
aed 999	FeE]R@FX?/
af	d3<-2.g-&R
afdeling	GHH<JB:DEn
affaires	II[H]FUFF:
affairs	PJeEIBUHD;
affidavit	JLFFJHeIHO
afraid	FJL@G<>?^d
after	@V>KLeQWCD
after 99	BQ46aW[S7H
after due	GaH8EIHKDa
after her	KMNHLTHeH=
after his	HMNJIDBUg:
after the	CJIa?<:SMa
ag	yPW@E"S*"9
again	AD<O@[BS)w
again from	IMLZE=@<9i
against	GU0=5U{22D
against the	Q_:AFRdBE3
age	?8@JT{[8N"
age 99	685LRoZ6c"
age sex	FKFIJnBIG>
aged	DG__ASW<L*
aged 99	KMKeHGQHIA
agence	5Q@cY>7;8S
agencia	B_5Fa>;GFQ
agency	EGUa,FJQYF
agent	jZ8iGNA-2@
agent as	VMLdKLJNK<
agente	3>8>]5T=8d
agents	FbKP>EMH;S
agenzia	k^<6=8:B?6
agnes	;DAd<TOQ8J
agnieszka	=i;5:51?7T
agosto	BGC0D<_7_M
agree	GIESWQmR66
agree to	PIIAC?tR><
agreed	NHFlG5S7LF
agreed to	YHJi=DKB??
agreement	6;>ab/~6B%
agreement for	LMNFIKhJH=
agreement is	KKMbFJeJE9
agreement no	HIKEiISHF5
agreer	@HH[HEd<B9
agrees	ILKUIZP[G9
ah	;=D8?9_e<M
ahead	BJKX>RUS<T
ahmed	SA^><?Q<QT
ahorro	>@CEpA@ID1
ai	V?S]@ZJM72
aid	>><97SOSW[
aids	DGEDBeeA?-
ain	YDb>CTY<;:
ainsi	CHIa[EYAC6
air	BGH@@B?EB~
air waybill	JKLJHHKJKg
aisyah	SJGJJZDD_4
aisyah binti	UKIKLdHHB=
ak	7aF]<PN5KK
akhtar	BHJ_AX_@Z)
akinyi	ADG;2BfAaK
akinyi odhiambo	GJKB9G]H<c
aktenzeichen	9@HDZD^DCP
al	C?lFMT"UKK
al 99	AA8UBD3ah7
al 999	WHGB]a;DF>
al noor	E[SWXPBV>4
al telefono	ILIaGH7DGa
alamat	67a75Ya*5G
alamat jl	AAZCBaR5A3
alan	;928;KdWW@
alarm	UHI_F<BCAW
alastair	WMNHI=HCf?
albrecht	?FEEHe6??a
alder	=R9DI;YT<_
alejandro	B7iC5=<8A4
alert	MMMLdLMOMA
alhaji	EJHD]A];<T
all	P?CM1UdN?[
all customers	LNNFKKIMJi
all sales	NMLNHKGNMj
all the	LJJ9B@LOUf
all times	JLdOUFDFT6
all your	LLNJJIHGGg
alla	g7.J2YNd7"
alla classe	_F>7@55kA7
alle	K9=dRMT+1M
alle ore	@HFYEP6BGa
allee	^B?=@@V=<a
allen	AQHk@S[<B/
allergic	DGEFFi?CDT
allergies	?B;FEe2fA3
allgemeinmedizin	DJGIKjAFFE
allowance	73<-B)m0aT
allowance 999	@9F@N@d<ZG
allowed plan	dMNNLFLMMD
alone	HLJg@[@EF<
alquiler	GGGC@DFKHp
als	@>E"7)U[lN
also	HIGGH?>VIj
also like	KMNCL<GaG_
alt	6;B@:k9BIU
alta	6<^A;eQ[4)
alter	@?DEfe:D:+
altiplano	<>_>c<==@B
alto	@D>aDDdDH;
always	KJK]D:;ZLV
am	67ZV6ThR?B
am 99	6QLPHGiL"I
am and	LNMWLZUIH;
am anger	DFGAG<2AAq
am delighted	FHJ:EB<a]M
am in	IKFWFBeGE7
am pleased	FJ]dDKARL7
am sorry	FMLfIYCEC?
am the	QMFGJXOaI8
am wehr	BCFCG:dE:W
am writing	EFJaCM7ORX
am9unt	HHIa<ZHJFE
ama pra	KLMJJFHeIE
ambulance	=D@@Bq;^@*
amelia	KLKGIEEJJf
amended	KIMJIXfLEA
america	GaaHIFDIG:
amina	ACC;;<YUl*
among	HJICG<LS_O
amos	[AGTV:;C;[
amount	KTAVvA;HMK
amount 99	PA<<e?YE;Q
amount 999	6Y<bbJ8@J?
amount claimed	dLNJJGVLK9
amount due	JZBQZD7D5Z
amount financed	JJKKiJJKI:
amount in	MJNDEa]Na5
amount of	NaHX_E7GOF
amount paid	a_EAK:?I>W
amount rm	JKKMJKMMLm
amount will	aLOJWLINV9
amparo	a@Y:;:a:?N
amtsgericht	*,:V8"x#DO
amundson	HGIEjBBCEA
an 99	BIAGEFGCGl
an account	cVOIGKMJK<
an appointment	FJJBGlYA@<
an den	8DIaI@7>8f
an der	8;B?CL/cUW
an die	aY8.7F"oJ1
an emergency	GK[EJa;BGT
an frau	?<F<F:;?_a
ana	WAP;=cI6<U
analysis	[IICE@Oc<=
analytics	JJKFJF?IRe
anand	FKFFB<aa=B
anbei	3e><AH],,P
anchor	TJLEEGDHCi
ancien	FIEIHICFDl
and 99	HB9aM35:^_
and 9999	ISKCJD>FFj
and address	PhA=A>REQO
and after	MMNFL[H]K;
and all	KLM@IIoKIQ
and any	iLNINKULJ9
and are	_IKYJ;@?8_
and ask	EJJ;FjW@;J
and benefits	OCNANNNOId
and citizenship	KJkKKH:EIA
and construed	MNOHMNdNMK
and do	HKKYR_5BDL
and expenses	KKMHEL]M]8
and found	GCKC;[^K>P
and has	OEDe>iCO8-
and have	MEF/>S3Ta[
and health	KPMIKBHTJd
and is	KNZ-QD7[PW
and keep	GJKCEDg<;]
and may	IGb18FY@9e
and model	IEEFJH?FJj
and mrs	@FGGV1LcQQ
and never	aNNBJBGW[7
and not	IHGRN7a>aF
and on	[GHZC>QUT8
and one	BGG>aQG:UT
and please	MNNDJMMKLg
and pleasure	dMLMNLFKLE
and return	;<C.^IPdRD
and says	GLaBIW=Aa6
and send	FIGb>OO8<V
and should	IMMHCREGBh
and signed	KNM[JGYZH;
and stay	KLMHIZJM9_
and surname	KK@GLDo?GA
and tax	BpCBQCMDI7
and the	PYDaPTJ2JN
and there	KIJ>FV;PYZ
and to	@KH8ODx>N=
and two	GIK@EC<;f[
and water	IAN=JJHMEo
and we	@EHNAZ2IMg
and what	HLLIWEeIE>
and would	IJL8HO?ZaL
and you	IOJXTa8ABL
and your	[FX?HPK7XO
and zip	JjKMJLIMGG
anderung	AJMI^?AJd4
andrea kropp	IKLLHIKMKj
ane	<@o>>859@B
angaben	8]IF@=7El.
angebot	4;A[]5,<4f
angehorige	AGFCI^:cA7
angel	^P<FFB_GG@
anger	DFGAG<2AAq
angus	DKKGH^CFf3
animal	7<55;=,FO~
animal clinic	GKMJH4IH]g
animals	QJKJD:IG[^
anjali	LMKWKeMED<
anmeldung	8A9;Bam4<'
ann	?WI<QXR>6Y
annahme	HJLKJCJMEh
annamma	XINKTFJM8_
annapurna	KKLGJDAJi>
anne	40VaZ-g;12
annee	:]7<=;2jQB
annee scolaire	HIHIKHA^Z;
annegret	0d??=2V:^F
anneke	ABG=]>YSY3
anneke vermaak	DGI@EAZS[:
anneliese	;DFBDa:;bN
anni	DJInEA7DJ8
anno	B[-AB5Y@ZS
annua9	aJLC^GAGY8
annual	_J8[Q%I5j@
annual premium	iDGD?FEGX=
annual rent	IFIiFKHKH>
annum	UHJYSHBJ]9
ano	:4La57>^8P
another	PDLVAB4K/q
anouk	=9?8>64l6R
anouk terpstra	BAA:B96l9D
ans	8?57bQ24VY
anschrift	5aE7?XQ61P
ansgar	>GIaHN<FBY
answer	YA@08FaeD?
ant	EFgHABECCG
ante	;556G2z724
antes	8>6334EYaa
antes de	<A;96;K[bO
anthony	Q8R]TB)7OV
antrag	8?C=S:Yc=H
any and	MNOJMNdOMK
any branch	VKHHBDCHGd
any case	JMNGHFGHGg
any change	H^FaHXDKC;
any payment	dRNJGKLLK=
any questions	YIJTA^[D;<
any reason	LMNHJJfKHA
any time	CKH;kJ;VTG
anybody	BGbQ@/<S=a
anything	_c@Y*>9TOH
anything and	XJMHJFEBGd
anything else	PJLdID?_C5
ao	==P;;:Wa9O
aoife	<A>WW<LP4^
aout	;?P[B>_:;S
aout 9999	<??aC@b;;U
ap	BBaXXH8;>F
apart	KNN]IU]GC9
apartment	E>Fg9>K?NK
apartments	EFeeEB=C@7
apellido	@[J9=@Y>AU
apellidos	EVm73IX17%
apellidos nombre	=b6GDXVFF9
apixaban	HLJJKfBEHF
apixaban mg	HLJJKfBEHF
app	aEELeB9R>@
appartamento	GJJSD>fDH9
appeal	VbBT;;.@g3
appeals	CWIDED8E=m
appear	CKXPA@iR>4
appear before	MMKHKJhMLB
appeles	AGFBfE[BD7
appliances	FGINCE=HDn
applicant	1@ZNN%vLA'
application	0V_YU%WPZ4
application for	AYaZA6@8TM
application of	LLEFIGmEFC
applied	MB?=75a_NP
applied for	?@A>C?ZeW9
applies	VEJ[DEOH5a
apply	XNSDM:PFeC
apply for	FXKFGAVFd?
applying	MHAeE>ZCS9
applying for	HJBZFBcEW<
appoint my	MNMIJKeLKH
appointed	PDZ8X/b'i#
appointment	9E=J;rJ6SI
appointments	IMLFJnCBD;
appoints	GLKEIBlGGB
approach	LJMHIGHLFl
approval	TCFE<>[VD^
approved	B5HBBAb*_Y
approved by	LGI<?@aF]M
approved your	DI]GDI_IW5
apr	KG[XT7<JEL
apr 9999	THcHCCH9R?
apr jun	KHKaDIKbI8
apri9	GJH>gW]B<-
april	9K9IV3=aRc
april 99	[HD7K;/[Ee
april 999	FIKCCH>DBt
april 9999	2S@WM.J]PS
apt	TUOe=MN:L=
apt 9b	FIIdGZHIG9
apt no	KhLLJKKMLF
ar	98d79MT:aC
arbeitsverhaltnis	@FICC@89s1
architect	IGM:>E[JTa
architects llp	LLNDJMIJeB
architectural	FIK]CA^E[/
are delighted	MNNGLJIgG?
are due	JZMaH_KLG9
are entitled	XaJ5=D9EGf
are held	EKLCiHJUA;
are hereby	JKHGIFoHE?
are in	EDJ7D@<8am
are included	FIJMN=gGHB
are invited	IJ_ZHF;WHD
are no	IJLDJR@IFi
are now	YHINVP68QU
are on	GJI@DA;_;c
are pleased	=CGJX@<Z_I
are sorry	_LNIaHEFU:
are to	HVJBaETG^6
are working	KMNHJGMHIg
are you	DBCDGl9DVL
area	G6;sU1F_*:
area 99	EFFrZF7CA+
arm	IHICJdDGEW
arne	VBAeA66=9N
arockiasamy	JMKGKO?Jh8
around	b^LDJHHKF7
arr	KLJJKHJLJf
arranged	aIJFJL<G@[
arrears	7ZAa,8)?W]
arrival	?AK;?M9Z0m
arrival sat	JMLIMNMKEf
arrivee	=BA^B?<@?e
arrivee 99	CDCFECDIDi
art	H=Fh,WGO+F
art 99	ZBBACk:aC)
article	CC3[V7e=<O
artikel	HIK^II8A_=
arts	NJWBGa@aD6
arturo	;>@;k76a7B
arzt	=GAEG]3bC:
as	WFDFSDQ=mE
as above	S?6@G8^P-j
as at	=C@C[Z5@f2
as follows	RJIRTIaHW3
as in	BKCGEB;X]a
as it	HMLWFkDED5
as long	GLM>A[BC=g
as on	^EVCX:<DPQ
as one	FKLFH<DaaM
as per	QRF?OCADTd
as set	MNOHMNdNMJ
as the	iaCMOGQ<3=
as you	TZE,07RaVO
asa	JLMEeNKMJC
asante	]GM9V5J[7S
ase	LMHLLJLNLi
asegurados	kGGICE@IG:
ash	LMKDKGGIHq
ashdown	>8Ca:Y:<FY
ashok	IK]dM>8FFH
ask	JO9Z<_2M0a
ask for	OM?O2^GK&a
ask the	JLLfJ_CIC6
ask you	VFH2WM34Pb
asked	8]LRPY9SFJ
asked for	AHG]:_6RKK
asked me	GJJ=]X:aT/
asked to	DOJUUX;O=U
asked us	>aa=X>YD5?
asking	IPLfACbAD/
asks	IML_HAYZD:
assessed	AL@]NI76[X
assessment	Cv<p.I%SA"
assessment year	FlIDFJEI?@
assessor	Ua>P@;6ZRC
assets	EaINYAsB9+
assign	LLMOgKHKK8
assigned to	eSJE:G_G@7
assignment	NFEDQBUBdE
assistance	NFFEAVeBAT
assistant	G:M8;:XZdD
assisted	INKCJmBFF5
assistito	DB7CGn9CD;
associate	FFLGEEaSd>
associates	>[E;;^VEQH
association	=AAqJ9ON5G
assurance	~84725*:M"
assurance plc	fLFLIHBJFD
assurances	pDC=HE?A@6
assure	p;1Z92+3X:
assured	yCGL5D7E<2
astrid	GHDDGCBFGm
asunto	^C?5d7J4a%
at 99	D7CRH]X2[J
at 999	X@CX=5@NJd
at all	HJcaRCQCQ0
at an	JSNbKKIJX:
at any	F@DJhF5aQH
at cost	KNNHKJHLJe
at his	GJKF^F>Pc8
at home	?ECE8ZTaUA
at its	LNNBJKLEHe
at night	FKKTGp=<<2
at no	HKL:GchGB3
at once	RDROdHP>:>
at our	WHI<P;WXZ=
at the	C?Bc=aUE8R
at work	GDECaL<Z[0
at your	[HZ<Y?9B:]
ate	DFW?Cd>;?a
atelier	IHFBBG;BFh
atencion	EIHGEFBFHh
atentamente	[GE@[D]?B3
atm	FGGHsIJLF3
attached	NDEa_6S[-;
attend	@D[:AQObX-
attendance	9C?8=N0s?W
attendant	ACB>>Wa@b<
attended	?ID=Ac6l9D
attending	MFCH=q<CBD
attestation	L;QW>81QbH
atti	IF:FI7mFF=
attn	MO>GC++6,~
attorney	XGB>hGb=O.
attorneys	YLLDGBiHC=
au	RZUL=EQ7OG
au 99	]Wb,S-L'@C
auch	X7<YIO"+2e
auckland	]dNJHKJLH:
auf	T;*ZM"TNQL
auf das	^SJAE>XA9O
auf den	9?FaF@A5:g
auf ihr	>>Gn@=1??G
auftrag	%&cQ7J<O"f
auftraggeber	EHEDX;4D?k
aug	;?QGTKT8PZ
aug 99	IGBGZ<TG[O
aug 9999	?CR<UWU=@U
augsburg	AGHGIC=FDl
august	:VB"a7ciFA
august 9999	B[.-c?ahG4
august 9o99	HHJ>dCWBBI
augustus	=C?U@;e5d%
augustus 9999	EIIZID5@g6
aunt	EKK=CEf?AZ
aurelia	EB=YE@@Fh6
aurelio	?EB?C;^iA/
aurora	^BV7f?@D?>
aus	XLWRZ%")aR
ausfertigung	6:DYASj;=+
ausfertigung fur	7;DZBVg>?-
ausgestellt	EF[AH?dUB1
auskunft	)>j@@3"6^X
auskunft erteilt	/CkCB6,9_E
austin	HB?cTZT=<-
ausweis	e/2130d*&A
auszahlung	Y@FdU=6EF4
auszug	?DE6a<WA<]
auth	GIHICZEICd
auth 999999	LMKNIIJMJi
authorised	^=DNk?R<N/
authorised by	IJJ^VODD^:
authorised signatory	RLLFdLIMGE
authorities	OLNMELHJdF
authority	HgiP<0S:.@
authority of	IGeFIFGHID
authorization	_FJBa;CB9S
authorized to	MFFWDDVAf5
auto	_<>E_L2@6_
auto insurance	lMNLLLANM=
autohaus	DEHCF>?E@o
automobile	rGEGGHCIB5
autorise	GHaIJI@aA8
autorizacion	gEBC@;8aA7
autorizacion de	gEBC@;8aA7
aux	BDW:b?W<@5
av	*)R+'FV0Ml
available	TDBBheGDR.
available for	aLMIRaHLH:
avant	1:9d49-UO]
avda	4AZ?>YRB@U
ave	N<N75b8K?m
ave apt	EJLIAVGH>h
avec	/33N5V^^P@
avenue	a:?WBGL^>I
average hours	IJLKJIDLgG
avez	>EFgE:6a>4
avv	==?5_.X;@W
aw	OAPCBD9C;l
aw 99	CEFGH8?GAo
award	>ZB@B>6c0f
awarded	@D?9=96{6L
awarded the	GJJBFF@r@8
away	>>C-:E]HTd
away 999	JJMHIHIMIe
away if	GJNEKIKJEk
aylin	DHDCHXY;^6
az	OH_CEYSUG5
azienda	FE:FGe=A_<
azienda sanitaria	ILFIKjBEJ?
b9	:<ad8-0m3-
ba	A=cV[95==I
ba9ance	8=>@^HZDWF
baba	@?C@B6ia:7
babatunde	=CA@CTZ3aR
baby	CB?F<XH=Mg
bachelor	>B39?:Fz<2
bachelor of	EIEAFC5rB=
back	<89?VjL:Ma
back at	BLJAa[9DVM
back by	BJHXX4]?<L
back of	WLJ<?2SC@p
back pain	JLMKJfGUC?
back to	7DDP1TZ'(g
back when	FHHDBbWYB2
background	EIDGH[c;:V
bad	R?Ec>VOa62
badge	6=a7:2JOaV
bag	_@A:3I1O3m
bags	KKJFD?FIGo
bahadur	IKbJLY<HG?
bahnhofstr 99	AaHKEa?EB8
bahru	JLJNJJNNLf
bai	CEF@Z;>H?i
baird	]HLB;F<H@f
bakkerij	CDA@BA;?p4
bal 999	GIID<[FHF[
balance	4@>-~B=8Lh
balance 99	77CEn=QBKN
balance 999	>;C8g]8<<]
balance due	MEGCNG@>@n
balance on	BDKEfHGD;W
balances	GLNHiJHKBE
balogun	DHG[dBZI@.
banca	4[9b^,*85Q
banco	*]/V{+B.+'
band	@YJUCW?D<V
banda	AY<VZ;E=/Z
bandar	KKJMLJMMLq
bank	RL9I~/9,3F
bank account	[SGAYA=W9R
bank details	W>I^:F;G]E
bank ltd	ADE?tGCJ=7
bank of	DDFTZB7CQa
bank or	KKMGgJACBS
bank pjsc	LKMJgMJFEB
bank plc	LLNKeMKMJM
bank transfer	VGIM4DBELk
banking	K[IVfGFJD7
banque	8@8<u?6<:7
bao	AD@T<DAB=r
baptiste	U96Z;E^AZ9
bar	MAAP<NK>6h
barbara	>HFAHU1[Fa
barcode	HTIEAFGGFk
barnaby	FEI7^B[>;Q
barrientos	bCACB=aW>:
bart	gAA6??a89@
bartholomew	>VB01aVW6Q
base	LR4?0/9<tU
base 999	D@CHBE>FhQ
base pay	IJLKJIDLgG
basic	k5<=,8GHu=
basic pay	C@JKCIHLl=
basic salary	HHGI?GBHo7
basis	AGVEWHRFb9
bat	W@T@A=:]9X
batch	?C6?C}6;=2
bath	CIFXDK@?Bh
bathroom	GHIkHC@EBI
batiste	DGIIBXAJFd
batteries	KMLPLVaHI;
battery	LLMFJGJMHi
bawah	D?=DCd1aB8
bay	:Z:YaMNNA>
bcg	JNANNiCHMA
be	BBEOIREBXd
be at	@EE>A3X=We
be back	MNOCHGKGJk
be changed	GKKa[GVIF9
be charged	GNJ=T:]EYJ
be filed	JeMILLNMG@
be filled	HaCHJW<HXL
be given	KLLGKJQeH:
be glad	JMLaFBCZa5
be in	gLMJIIUIE?
be made	GRF9LUYF@a
be my	MNMIJLeMKH
be on	GIHYFUa9:R
be paid	T8??J0*WhU
be passed	CDI<<=<AVq
be reached	FLDJLE:iIE
be renewed	OLK_IaCGE7
be returned	8HGPXR3FX[
be sent	WJFP;PB[;Y
be shown	OLhJICD>K<
be taken	:?C3]RR4I[
be the	EII<VMfESG
be used	CL;a?a7DR]
beacon	:CFDVDAJbM
bear	LMMHHEdLIJ
bearer	EHFBc>_@<I
beatrice	K9@3;1a=Nc
beatrix	RJLHD=AGeD
beatriz	@]?b<98c;5
beaufort	aLMaKHJJH9
because	XSQ+GAL@hJ
because your	LKMFXDJ^Y<
beck	ZKMHJ8E^EW
bed	<DTN9k1E4W
bedraagt	HIK^II8A_=
bedraagt 999	HIK^II8A_=
bedrag	h[2&2(%+SV
bedroom	FJJv?@@CA7
been	;AZ]LPJF^B
been approved	FH]F^H?I5X
been awarded	LMMHILJhEA
been employed	KMLLEJEHeE
been taken	HE[VE=FBd7
been without	INMc^AEJF;
before	WOF^:>S>OM
before 99	=T?N7D3^e<
before departure	KKJKKHGJKg
before me	IJA?SArAC8
before noon	IMLDJFIWGe
before the	lCBWJQA:R3
before this	LLGIHGkKGD
before we	XHa;PA8A^A
before you	<>aTVCE1CV
beforehand	LONKNfJLI=
begin	BFJ6YQODaJ
beginn	^GH_G@RDC;
beginn 99	_IJaIA<IE?
beginners	LLMHIDXg<7
beginning	8aC:p;;SZ"
beginning balance	DFKIoHJLF6
begins	aCEL=7PlE/
begins on	PHKGC@<oN6
begona	fE?:<Z9XB0
behalf	ZCDTY=VA6T
behandlung	_IKIIdAE@4
behavioral	IMLJKeDJJB
behavioral health	IMLJKeDJJB
behind	:?@a78[R3[
bei	>JH?7[G:9i
bei der	%;7TPK[[DO
bei uns	YAFDFa535^
beige	KaKaGAJJG<
beim	8797@,AOXi
being	JPLQF1H9Lm
beitrag	l+6434'YV.
bekele	HJ]EIA=NBf
beleg	U]FAO::B;Z
bell	>>C?dDQM4X
bellamy	EVJI>G@I@d
belongs	DD^@aVU9>9
belongs to	DD^@aVU9>9
below	MGAF4IWWXZ
below to	DMLJDLCLeG
belt	FFHaGU4T_5
ben	aW9;?6W62T
bend	NECaSBNXB5
benedikt	>CHHEcaD;6
beneficiaries	[DFI_FBFU<
beneficiary	o0J.fH'6R/
benefit	mW@I457<f;
benefit statement	CHNL:LHKk@
benefits	v]?-758<JX
bengaluru	HaSBIGVHT:
benitez	CFZCAB9UC_
bent	CbH<GC>>>Y
berater	B^BBX<0B=^
berechnen	CEFCGl;@@@
bergen	FbIHWECEQ:
berhad	fCHCYE>FAI
bericht	EFG=HS<BBg
bernadette	;?=:SI*R,n
bernard	WCBX>4X56]
bernasconi	69^@>9k<=2
berth 99	IKLJILKKKh
berucksichtigt	ZUJIDD>Ha<
bescheid	&x337TAVF0
bescheid fur	HfIJHHGIFA
bescheid kann	A=GFFC5c@X
bescheinigung	7:<_@m^)6"
bescheinigung uber	EBFcF6c7C6
beschikking	CHD;GDa4C[
beschreibung	GJJKPIHKEh
besi	MLNM@MLIMf
besluit	IIJCJIE?Hi
besprochen	?BE?Ge2:<_
best	CAAG:FJRd]
best wishes	>EIa;E7-Ud
bestatigen	e;@TC;,5YF
bestatigen sie	2CFEHC:@eW
bestatigung	18U4:(_a2Y
beste	S=:(:2SZTX
betaald	;@E7A74D8u
betalen	Ue507a,PG9
betalen 999	6i@<=[658I
betrag	W"4FO0K%Tn
betrag in	?FJGTa;FAU
betrage	HfIJHHGIFA
betrage 999	HfIJHHGIFA
betragt	1aAaC:+9d@
betreft	V>;q=Q,S3"
betreuer	U@D?D3g;^-
betreut	]FFHFf=JE5
betreut sie	]FFHFf=JE5
betreuung	[<F?DQHU7S
better	@FF/9X,a4n
between	ECCyC1a9Q9
between and	FJJvF;BB?9
bevan	GaaZ=?>Z=5
beverley	IIJC>D<FRi
bezahlt	U=B9>6Y>8c
bezeichnung	AAG@TCAFk9
bezwaar	C@F@EDB=Dq
bg	GKTKHB;cFA
bhd	NJJJOHIJQl
bi	KNHLKDhKJB
bic	Q=@?s=:?7B
bich	QDB?BD??Xe
bich ngoc	QDB?BD??Xe
bicycle	SFHAaCdEC:
bien	T;:Z8b"e21
bien cordialement	^HIXH<<ZE9
bien vouloir	EHG?Ga4aB:
big	aBE7?M:>8l
bij	%+.U,9fQZI
bike	ACH=A<:E>o
bil	GILLIJIMJd
bill	NS>[2J6A,~
bill 9999	HdKVGJIKF4
bill date	<;F:+VEG2~
bill no	>[DP?_:G?U
bill of	HJLHFKDMKf
bill to	EVG=:I>F>v
billed	g8Aa/1LA3e
billed allowed	dMNNLFLMMD
billed to	FIIF;IHKHp
billing	KOCP>c8DTQ
billing period	DAKD9HKMEt
bills	R[B[T<Y?3?
bin	e?S38NBDa,
binding	GJMIACjKa?
binnen	"%4OTJE&'z
binnen 99	;B@@DZ@>@f
binnen zes	IIJCJIE?Hi
binti	dA<<@[_;T*
biology	EDHFABApB;
birch	AGE]PX;FBS
birth	S:y66YXMA+
birth 99	GLi:4dGZN"
birth 9999	P6a@GQF5LG
birth date	ZRgUEO5B?6
birth in	KLFKLF?eIH
birth june	FKBKL8ZKJd
birthday	@DF=UXA9T]
births	HIKHK>k@GB
bis	-4MRFa3V[Q
bis 99	"G%[BP*b:^
bis 999	DJG_IO8^F<
bis date	KNfLMGEKMH
bis einschließlich	BHDEJp7@B9
bis zum	K5=S^,U*j6
bisoprolol	HMJKLdCFHH
bisoprolol mg	HMJKLdCFHH
bite	XLMbYFHJI3
bitte an	@FJBI?>@Ar
bitte bestatigen	a>BAD=49aQ
bitte uberweisen	BAEaDX9@;Z
bitten	MJMaLF;]G=
bkk	GKIIKh@DHC
black	>=YM40M;Ho
blackwood	JLJCgB8DQJ
blanca	BACEkB@WA<
blatt	??G^a<7D@P
bleeding	LNJLJgGHHE
blind	KQMfJFXHH9
blk	H@RaOS7E:Z
blk 999	>DHFSXCI?d
block	I<NkNFIWJ/
blood	8@]88v3K3E
blood count	ILLKKZJaH;
blood group	CGdHAd@GD/
blue	C01;>"ZgLc
blue heron	?D@CBAZS]9
bluebell	cEJCFA><;^
bmi	HKHJKhEHE@
bmi 99	HKHJKhEHE@
bn9	IKMdIGFGFL
board	B7DOD@6_aU
board of	SF?@E@>iZ>
boat	SEF/44]Q-k
boateng	FHPe=?8V?L
bob	HOJGHBLIEd
bodily	gLMJIJHLJL
bodily injury	fMNLJLINLF
bogdan	EFJGR?GIDh
boiler	@BGgW09:<U
bol	EFKDF;a]H>
bollo	AGG><b><AW
bollo 99	AGG><b><AW
bologna	FIADG@BAHl
bon	9<86S/*M3w
bon pour	JKLKHJIIIg
bona	NRKKIMdFJJ
bona fide	NRKKIMdFJJ
bonafide	KKJKEG@dZA
bond	eJFa:EJGA8
bond lodgement	HIIhFKILI=
bonfanti	=?>=81[a?V
bongani	ZEI?aV;ET4
bonus	aGC;/>5=~"
book	XT<6UDK?SU
book and	__M?ABDC<S
book of	_MNGJJ^HG<
booked	9?<1:a14Vr
booked by	LMMMLJLMBe
booked on	GMKMIKJJLh
booked through	LNMGLJKLHe
booking	8=;7.QP8#|
booking confirmation	HJJGFAAG2s
booking reference	KIIJJGHIJg
bookkeeping	FBIC<C@a4e
books	:::1V,LLVj
boon	SDFB@cZD;C
boone	A;gT@9OB:F
booster	HJEFJKIHHl
boot	EGH^FDa7BC
border	FCZ@aM;<Aa
born	M<H:HbaEM>
born 99	ZE];QgM54'
born on	EF9>A;QLYa
borough	:^aO68P;6T
borough of	@C_5<:T>>a
borrower	?@FUm=6CX8
bottcher	?^JDEEZ<Z3
bought	>EF2d<9;6f
boulangerie	GGKJJKDEfF
boulevard	>HGfaR9:A4
bowers	aKMGaILLG;
bowl	KLMHLIKKJd
box	OaAQO0HEI]
box 99	=g>c'.-7Ja
box 999	ONAV5=SbZ?
box 9999	[OJPdM?7HB
box 99999	TEaAbU<FE8
boxes	HJIXF??FFe
boyd	GJLFT[C@c5
boys	EJI@B;WNdI
bp	3UBK2u(H^7
bp 99	C?A[DM>Xa8
bp 999	DHCGDs=C=:
br	;?<=f97@;a
branch	T13,~/S-:9
branch manager	GJLChICFa0
brand	CC@37ZQ<:n
brandstatter	oEFFG=T:54
brandvold	ILLFIUGCGd
brannigan	CEYaB@:?ZO
break	LMLILXHS_9
breakfast	?FF8OF;b5g
breed	OB;BF88D@w
breen	ILHDK<_EG^
breeze	FBDKG;9Bi@
breeze property	FBDKG;9Bi@
brenda	[IIEEE4EDf
brendan	BDC;=QGZ9e
breslin	JMLJJa;?C_
bride	GIa6FFU@DX
bridegroom	KLGGLKfHJC
bridge	aBa75b5d8/
bright	H;J..SNGmG
brightwater	VBGV<VVF]5
bring	FBT(.aOgDE
bring it	@Fa>:aX:PF
bring the	]KJUDAS=:X
bring this	3Qa41a"]FR
bringen	7>c>T].^4+
bringen sie	8>c>F^/_4-
bristol	GkLDBCJDM@
britain	NEiC?@A>?:
british	FMJKIIJFEf
bro	DEgIEFIJG@
broker	VAGP<@>F8e
brokers	lLCU?K3B6K
bronwen	MKMBE@XHDd
brooks	HIJSgFEIG<
brother	m>:AHVO/BO
brothers	BFI;[?:C^X
brought forward	KJKHjKKNK9
brow	HKKOIIBIIf
brown	YJ:WPFXG6K
bruno	_BGBC3:S[G
bruto	@A?5?>39w1
brutto	0.=3333:n^
brutto 999	:>E>=>@AiU
bs	77@3]-0RNe
bs 999	AHDFh=CIEH
bsc	HDGGCFClF;
bsn	:7V6>Mg;[,
btw	33;683163~
btw 99	55=:955;6{
builder	KMNRHJhJF5
building	?HNwV<CU%1
building society	<CHee@QA9/
buildings	bGKZIBZHA8
bureau	M5N560c7^Q
burgemeester	8?98B;b5=]
bursary	IKLDGEGnB<
bus	07O&DZP_QP
busi	DIE<F94@_g
business	?W81A8fGZe
business name	Db=EEE9E?^
busta	E@@=9=:CgV
but it	KLbWFXCDG6
but we	SNNCIJHEIe
buttons	GIGCG?DZEd
buyer	9>?aQ;/A6s
buyers	LMMeJJBLKH
bv	JJIDHJADdH
bx	DHFFP;CHAm
by	@?7NEKLO[v
by 99	S1992>YgG]
by april	GQMHGGBIGi
by card	DKFFJ6=IHr
by cash	MMNIDJJIKf
by direct	R_K:8HFGBa
by dr	;A?;=|0L3B
by driver	KJLKHCHLJk
by email	GKMEGAhHDN
by friday	<@A_4'BIiH
by law	NHMGIKkJKB
by mail	BKL=aPS@c2
by mr	LY;7X;2SSV
by mrs	IKKFH7;;]e
by others	HJJ;EEZEAf
by our	EJJDXE8Gl?
by phone	DMI=JS=T@g
by sender	IKLKGGJLJg
by signing	HKL^GEAH9h
by the	EMGJY@hP<M
by their	INIGLHKKFe
by this	TPKHaIHJ[9
by us	KLMAECiDZ@
by you	YHK?F@TI@d
by your	OJMAFGSEBj
c9	eG9V785RPS
c9ient	EII<HUDGEd
ca	MLNcRM:Q9E
ca 99999	Y@OR]5P^H<
cabinet	]==T<e.6:K
cable	HHIN?DBKGn
cachet	h>5A>246_K
cada	?E?X[eJBC1
cae	GI?GGFIFHk
cafe	?CBAU=??9q
caisse	a3-2].)-i9
cake	GHG;BV<=?i
calculated	AfFEMC@F<N
calder	HKIaFA<ID_
call	RCKO9OAVUR
call 999	GCGWJhQAV5
call at	TMMKJLaLK<
call centre	H^HIIMECa7
call me	]JH>GO?^[/
call out	KMMADGHKFl
call the	QBGYM8;TRV
call you	?JI;CU<aB_
calle	:?7k48^6<M
called	>BCbC9TO4[
called the	KKLjHJ=JHE
calls	VIJBUbQBO<
callum	<MB29:SYSe
cam	DEVEA9@]G[
cambio	?C<@?87<@y
came	8ACU3j/L-_
came out	LNNFKdIIFI
camera	GHIY[?<C@Y
campus	KMTdHHJGH>
can be	?X=6h=D[LJ
can bring	MOOGKIKIKe
can come	EHJo>P;8X<
can make	IMK?A[GEAd
can take	IKJBoY<DA6
canada	?Yg?I?T<<C
canal	IILDIPHJCi
cancel	SED8O7J=5q
cancelled	aHG?DM;DD]
candidate	ED@BA<Nu27
cannot be	BGF;BU6U[Z
canon	EJJVG;UBA^
cantidad	EGG?YC;AFh
caoimhe	HKKGDA<>[a
capital	aGP^a;E:*7
capt	IHIBHBACEl
captain	SGC;B]MU=T
car	aU6S?<7G.j
car hire	HJKFFFCJIl
car is	KKLECHEGIg
card	J6y%QI80(s
card 99	GLaLI7E?Jc
card 9999	>BYAm97LBH
card and	IeGK^JALC@
card bring	JLDMJgGGMC
card is	VEp@8.8@<H
card no	W>^=<UEQ:G
card statement	LLMLgKLNK:
card with	HKKIJIFLJf
cards	OHFEOWW>;a
care	@;74<mRRVJ
care for	EIK@EScV;F
care plan	AKJ<EqXA9*
carefully	dHHAHU@S?R
carers	GJLCHVDc<L
cargo	?n5;??[><C
carla	:EF?8=c><d
carmen	<>j?;N3=@H
carne	@BdACUB>?Q
caro	A@:7;75@^j
carpet	JHDTA@7GDa
carriage	KJNKGHJMKj
carried	FFF[gDXGE-
carried forward	JIJGhJJMJ8
carrier	LEFF<?<Ia]
carry	CEAM;N8:Tn
cart	IJMGHGILIf
carta	V;Y<8Jh571
carte	47a/[1LR4J
carvalho	FGHHGA<Te=
casa	2C6m9*J0VI
casado	CaYBC:SFF<
cascadia	>EFECD@GfY
case	P=P4KSeF<S
case no	IHFCHMlFG;
case of	_CREUf8CQ,
cases	NNLEDDFHEm
cash	ECCDTC?CB~
cash cheque	LLNIAIJHJh
cash received	MMLMKKMNLf
cash rm	JLLMKKMMLk
cashier	HLIIGRELIv
caso	]B:?>;@A^T
cast	KJIVMbELH;
castellano	GE=c<9R>;Y
castle	>BCJFUS<8f
castlegate	JIKGAKFKHe
casualty	wDFBDB<G@8
casualty company	kJJHHGCKH@
cat	<Hak9R357G
cataract	LNLKMdHKJB
cate	DFZ@A=>b4R
category	;AdD?82_=Z
catering	FVWDCD7DaQ
cause	LKFDXGjDV7
cause no	MLLFMLfKID
caution	BJEfABS>BG
cb	?CDCAA[B?k
cc	LEYa@c8>[+
ccf	HKNKHLHGGg
cd	GHDGMI6BEl
ce	C/aRaP+ALI
ce que	BF?aCZ7VY3
ce releve	[FDHfEFC@5
cedar	aDAHNa8R8I
cedex	T<?7<Z7:V^
celebrant	KLGILKeIJB
celeste	QFAEB:ZaCG
center	K]=LFmEN80
central	CCdCKUPJA?
centrale	FH<GG>@CDo
centre	DZ#HDp0T>O
centro	VAV19a)b:B
centro de	FLIFIi?@I@
certifica	?A6S?a>^;L
certifica che	ILGGJk;BKE
certifica que	FE>7E<LfAT
certificado	55A^3VEg5C
certificado de	=;LU<PQa=H
certificat	.7+-6C@fTh
certificat de	;>:8>3L_[Y
certificat immatriculation	EG?IIHGFFl
certificate	UE8BCH[_LJ
certificate 99	GGI39C>_Bk
certificate is	L=8POLHFOa
certificate no	RAbcXKL?&-
certificate of	ZJ3U<:Nb>T
certificates	KHMIGGH>fR
certification	:R;??BiW@S
certificato	GH[AHZ5@FW
certifie	7=<X>T'WXU
certifie que	>@B>D@4^^S
certified	J;3L/.|N.N
certified copy	XB@7@=jW9E
certified that	DFB_@C_RB3
certifies	8@82P8=fd:
certifies that	9A96S9(ge>
certify	JR@:BUYRRK
certify that	KQA<CVWTTE
certlflcate	WT00PRXF["
ces	;GEFEDWYEa
cgst	JCMHHIMNFn
cgst 999	MFNMMKMNLd
ch	KARMRA1>Ki
chain	EDB^d=>F:J
chair	;DAD51.RNz
chairman	:F=QU<69[e
chairs	HKKA_?XBh2
change	PKFKFENHA{
change 99	JJJLIGKLKy
change from	IJL[bJHJE9
change of	PB>S7>MV:c
change rm	JLLMKLMNLi
change the	FFK9W;SCU_
changed	]XBYNTFP7@
changes	YPX:LESG>Z
chapel	?G]:BX5P4a
charge	HL8gOGK22f
charge 99	><D8V=J?Tq
charge 999	G0Fa7=?E-n
charge demand	FHNpEJIKF/
charge is	RJMGKMdNM;
charged	K=>8R-H<@x
charged to	BDG:B=[CX^
charges	:%=iAa.>/q
charges 999	C5Hl6DAFDX
charity	>EET?OU8[N
chart	CMBJHiODF@
chassis	[Z4@FF:FB^
chassis no	]]9EHH?HES
chauffeur	BBE<?G9DWi
che	^7HXGBWH,J
che il	a@?G9Lb3=K
check	KBAV5[>K?c
check 99	CIMKJFIKLk
check and	IKLYG>EICh
check in	@EEOC>@A>l
check this	FFJHDADb:^
checked	<b>D6Z:KYU
checked by	GGDHCa?Uf2
checking	CKIVpGEJF9
checklist	FDE[D><X_0
checks	8;A]^Ya<4;
cheese	GKIHF<ZDHe
chef	=ZR=AA2fa)
chef de	C]WEGF=A_3
chemin	a@BVTA8<Y@
chemin des	bCE:BD??aL
cheque	48>3Z/FM[g
cheques	AYEbY7AF;H
cheras	MMLNNLNNNf
chest	EIFA@k?EGU
chester	BFI[Qa7D@R
cheung	HLaZQVA=H6
chf	h]QDF@X-"4
chf 99	edW0P,I3,:
chf 999	]R;LN.d9.D
chg 99	JHIJIHILHj
chi	EE^[GK7BDT
chiara	CB[<FJR>?a
chicago	=GEILgGLGD
chicken	MMMNMKNMMe
chief	P<VO>PbJ4J
child	S00&(tZb"J
child 99	fLKLJAIJEB
child and	BIHGF><_@d
child health	IMDMNk>FL?
child is	LMbLIQBML;
children	2I2).ffDSR
children clinic	MOMMLfGGI?
chinese	LKKHKK:WJf
chip	@CC;A]WA?W
chipped	JKNAFBEIHp
chloe	hC8CA:@W9B
choir	HLMBB;AbAa
choose	OJM=dGCHWD
choque	BB:AgB_EG2
chosen	cIKEB=>a<K
chowdhury	^LMEJgGEJ5
chu	BE4]EBSDE^
chur	a?c>?40:=W
church	R?DOO3,E2r
ci	7;]^9,OF5W
cif	;Z?AIWRB[F
cifuentes	CB:FEBb@B^
cin	AGTICHCHdD
cita	<E>>?m7=AI
citizen	CPe=B7U9SM
citizenship	4H~051H34"
cittadinanza	F<rDH40BC;
city	D_KDE[b5<H
city of	9;K4;1h8<f
city or	MdLMJLMNLI
civil	2_W,32sO-D
civil registrar	LK@HKKiDKB
civil registry	LKCHLKjCKA
civile	BA]>D4k>A2
claim	~?<214^AF7
claim 99	SIJ<C[;D=c
claim form	dBFIG9^HT6
claim no	gIKEH?aJF9
claim number	hGJDGEZJF5
claimant	_EHQCEaGS.
claimed	cYLIHFSKI7
claims	~<A95>K>/"
claims department	hLMJFKHJC>
claire	NED[D?;?O^
clara	AG=^B:cXAF
clarence	TG;IHHPJHc
clarke	OIGGDFRF@h
class	2Hc;=)C~(6
class teacher	FH^EG:AbC9
classe	X80.8,Sr(G
classes	UGB@@=?f7S
clave	PAgE@@2EBa
clay	JKJdKCDIIH
clean	CA?c51^Q3R
cleaner	EEP1@;aV@]
cleaning	ABPI:<aD=^
clearance	Af.]=6dL61
clearance certificate	G_8[HBYAE;
clerk	>:9PI3nMb2
clerk of	HGD@DCiA^3
client	6H>LA<g*W_
client signature	JKKYCBjJE0
clienta	CJGD_HaGE:
cliente	W997T'1;4l
climbing	EKGEFEDT@d
clinic	J:32H~06G5
clinica	;@<=<k2;AP
clinical	GLHGIcXIH<
clive	nIKD?GDGD5
clock	BGF5<HP@eW
close	:S?PGgC6aC
closed	@CZG;K.41{
closes 99	JKKIJHJKJd
closing	47Afr76<a%
closing balance	<>FCwE@CW*
closing date	IGLiUEHLH6
clothes	KIICEXbU7C
club	4<3,0#U+#~
clvll	AAf@B:a;C:
cm	B0qC0m")%K
co	RLNHT=@7@i
co ltd	W<CA:BSE_]
co operative	>DCUf@<D>T
coach	9?=60NiXIJ
coast	VVC^@]EJ0A
coat	KKGFDAdHHR
cobalt	@GHY^=^JB7
cocina	FIHEGG^Da9
cod	F]<IETCHZ;
code	RdW=KKFEMN
code 9999	_EEB:=ZI9V
codice	@[UEB8;Bd8
codice fiscale	@[UEB8;Bd8
codigo	@>m@<>/a@H
coffee	DIDC=??CPp
cognome	3Si56>=0f7
cognome nome	;/_9;HH6k?
coinsurance	dKCJHEIJJB
col	=?SS<n5BA=
cold	=E_^La;;L/
cole	EHJBA<dF?c
colin	?HHVAaaD@:
collect	4>@>C)GTB{
collect from	JLLHIDHIGh
collected	<RT3UYP0;Y
collection	D:_<6V6B8j
collector	LXH;=VDGF_
colleen	JILKc;JKHX
college	12;*1%"~R6
college of	IJLDIGCkA=
color	?CLZ@NaA;G
colour	<8<7<D/@<~
com	QJLFIGJIIh
combined	SLNJdIKNK>
come	NGAa9T4@Eo
come again	LLKMLKMMLl
come and	[HELA8W8US
come back	=EDX=g0S1P
come in	DGJZ9@>YTW
come to	EJJaD?;W>U
comes	b>B>4CQ;bN
comfort	@?B@VdY>8E
coming	@HH5U5@UUb
coming in	JNNHHHJHDk
comma	CI_XE@6DIS
commande	EGGED@?FCp
comme	AIH[IFY:Z:
commencement	gII@BHZHE8
commercial	T@X<a=7@8X
commercial bank	GJKHlJBJH8
commission	&8MQG0QXUa
commission 99	7=EWYA<BaM
commission statement	8EIG7HAKaa
commissioner	C<<eECFDe0
commissions	IJNKILGNfG
committee	4?<cV/CKFZ
committee meeting	GMH<HE?ICp
common	RILTiIAHH4
common stock	KMNHdMBJLE
commune	EB??DDj7CR
communication	NaKHJUZGD8
community	;FY^3L+a6Q
como	BBBb>?S2<[
company	aD<YP7F;aR
company inc	KMNHeM@ILD
company no	IKM@HKDLEp
company reg	LMLNMMNONd
compare	MMNg@KLML@
compass	eMMIKGFLF?
complainant	DI@EG>sFC3
complaint	BFD<EPaS<[
completed	KN;:<V2x<5
completion	KNNdKKFKHG
composite	AJKLIjIMK;
composition	FE=?CDkXA:
comprehensive	kKNLKMLNL:
compte	XD.ZbJ@%FF
compton	FKLC[[<@>X
comune	6lI43MV23>
comune di	6lI43MV23>
comunidad	GJHg<C;@GW
con	R*7RP]fMF+
con dni	GJJC]HaEE<
con la	jCB+81d<?D
concepto	9[2TTT2:>Z
concern	@D@8NNUUaC
condiciones	eFFGaE?ID3
condiciones particulares	gHIKHGHKH:
condition	O@Ld?WO=:S
condolences	cIK>XH=Ea0
condominio	>ACZ;5^?DS
condominium	QLNkKICHH5
conduct	TKFFNE?eY=
conferred	KKHDGG>lGF
confiance	UEHFEIBHCf
confidential	QFW>DZKLa<
confirm	O:=U[+L@i?
confirm that	T?>M[3R0k,
confirmation	M3aHn+=B(Z
confirmation of	DH]YTAVP8A
confirmed	KG>@CM*6?u
congratulations	FJGD_B>i?8
conjoint	aaM=;?O6Y'
connection	CDERA=aF?d
consent	BGFQTeNY8:
conserver	eAAB@B=::[
consideration	IA@oV?LDQ,
consommation	FHIJIJGIHl
constance	MNMKLIIJGf
conste	IIG[H@9VE[
construction	TIKEHPHa<S
construed	MNOIMNdNMK
consular	FJjEJD=FH?
consulent	GHI>JI;CHk
consultant	:BA<Pu0:DT
consultant dr	DJGIHhCFCN
consultation	P?=V>kQ>6=
consultation 999	HKLMKiLNL7
consumer	H=@6_;1D9p
consumer no	GFF>GBCKAl
consumption	FHLADLJMGn
contact	CBHIGX_8JT
contactless	LNLNKGKMKg
contactpersoon	@@F=EY=?@j
contained	BKNJLMdNXG
contents	b<@M;8i=5P
contents of	HLHGPDgFGI
contestar	DIHCEFk@D<
continued employment	IJLKJIHLfG
continues	CKMAFUFIh<
contract	N;=Fi,J7^R
contract number	>IK<CI=IDp
contractor	WBCf<P;CU<
contrat	dD=BEE[D@H
contrato	=:6T:<HB;t
contrato de	A=9V=@JD>k
contratto	<EBW>3e9AQ
contratto di	@IGaB;d@F;
contributi	E@9GC>AEp4
contribution	b=A:e35@BO
contributions	1]?Ub;4=TJ
contributions 999	DAKKiJJKL>
controller	HRCJFHEdEI
controller of	ISCKGHGdFB
convictions	bIEHHG_A?;
conyuge	e]5@X5PA?+
cooperativa	a??Be:<DBD
cooperativa de	]AADg>>ED2
cooperative	CLH@LBDHXe
coordinator	FHJ?>8YT[T
copay	eIGMDWGJE:
copia	>>Y<^7X8<M
copie	@D?;F=s9B5
copies	CGI>L=hR?W
copperfield	CCF>iB]D;=
copy	:[JSF.mDDM
copy for	CmDC<?MD=a
copy given	FIH]KHaII:
copy is	FIJRIDcGZ;
copy of	HDSWS?cS4?
copy to	CT@?VPXB[-
cor	?C_>@>Z:;R
coral	IJJ@fBZY=/
cordialement	^HIXH<<ZE9
corentin	bAF^BC7>=I
corinne	8AW<YIZ]>:
corn	HHKIDAWFGf
cornelius	CYEUCO<Ce2
cornelius abernathy	JDIXEAEGg7
corner	>@CPZO665i
corner shop	HIKB@GHGFo
corolla	BB>B^G:EFg
corp	@UD4:>ZETb
corporate	OFLFdIRIAF
correct	H[D:L9^Q6Y
corrected	HeKWDEIIHM
correduria	lGEF@A@HG5
corrigan	DDD=5:kAVH
cortes	KLMJJFHeIE
cortes mendez	KLMJJFHeIE
cost 99	LJIEFVHJFd
cost of	FBO[Z:HASP
costa	GFEDcFaGC8
costs	S@FNMB]<OW
cottage	[EGO4JTX*W
cough	GIHEHsAIF5
could	PPDMYU;U/S
could you	>XFWXU1Z?@
council	0d/a+I%aQF
council tax	CjLXBIEJ=;
counter	=UJTPU6BTS
country	5Vy<V70<7M
country of	A?pCD@;?DK
county	1aANA8~5V*
county court	HJM@IGfJES
county of	GH@COEkDCQ
cours	BFEB^a5W?5
course	7?P36T.uR8
court	7<J85a~/7D
court at	IJJ>HDoFG:
court of	FEF>@ByB==
court on	LLJHJDgIJ?
cousin	HMNDCHFI?m
cov	NJSKJaBHK;
cover	n5=XR>J63R
coverage	sEG@@AFGT?
coverages	kMNLJLINLA
covered	tEJ?SI4=2N
covers	YEI?N<@E?l
covid	AC:ADv6?B5
covid 99	AC:ADv6?B5
cpp	GSbH?CECN<
cpr	^DAA@WLaA3
cr	B^8ER:TDBa
craft	OIJFGFJIGe
craig	RA?U=20Z]U
cream	HIIDFU;bEM
created	ORMCFLiHHC
credit	5A;Sz/HZDF
credit 99	HGIHiICKE;
credit 999	HUJHhFAIGB
credit balance	LKLJdKKNJG
credit card	NIHIiFFLGG
credit limit	MMNNdLNON=
credit union	?JB8a@V>FT
credited	=UE@];8Y?X
credits	GWECh?AX?H
credlt	EAD@a<^E<D
crescent	JEDV>E>M2i
crime	I@KaIEgLI4
criminal	BG>FHEm<HF
critical	MKIFF@FYGf
croft	FEIMQG@HDd
cross	[a_9P58Z6A
crown	O?D79qZ>63
crown 99	HKMGDdZJE6
cruces	@KJ@DEB[De
ct	Y>NJ1l?82X
cu	DDVo=9=?>2
cualquier	adBW3<M<A.
cuenta	-88Ve42@:_
cum	RGVEBB@d@I
cuota	7l:9a6.W<+
cured	JMMBLHeLGD
currency	JMLLeLGIGL
current	DBJU[8?KcP
current account	KKM[_KLMK9
current charges	JKMK<KMNHh
currently	KUJBXVVVL4
curso	FEF>GC8nD7
curtis	BUG<<<MC[c
customer	FAB5a-4L7~
customer name	CJLJGIHNKi
customer no	IJMKFLKMLi
customer number	IKNJCMLLKe
customer reference	@@JCNHCj?E
customer service	dBBBc8=B;P
customers	FKL?QBIFjK
customs	>pV7<:0<3]
custorner	9;;7O-a<4b
cut	<BTTN<SXUD
cv 9999	NMMHKLdLHB
cycle	BHI>Z6IXZR
d9	FD[hEU<JC8
da	C"OIHAc"&g
daan	aC=CBa>8>L
daarom	aHE9GB8Y^A
dabei	DDLGV=;aCV
dachdeckerei	9bFaC3,:i(
dad	KMKD?;GaAb
dag	@ECZFa5;c2
dagen	I?=8A];9;f
daily	>?FPZ]WE9M
dairy	IIMGfEGIEG
dal	6=3d8RbW:"
dalla	Y;1L9Lh5[*
damit	7<GDUEi>:H
dan	-d%[1JZ]#;
dank	J8=3Kc"&Re
dank fur	P=A=@h,77a
danke	2=B<[*1;]j
dann	]JMKaJFKG;
dans	3:D/7TV0hX
darf	ADACS44cB[
dark	IKHDGV?EFl
darren	?JMDEKBKfM
das	Ve"M?)JMEQ
das konto	aaH>A<T?4G
dashiell	HJHF9FaWCO
dass	[17cG&:_SB
dass sie	c<?<P3&fR<
dat	S<;_<KdX+0
dat de	DII8HDb9BV
data	*hX@'_&OLG
data 99	B^9]CS9A?J
data de	HIQKJF<IHc
data di	@[[BC0Q?Z<
data odierna	LMKJMdDEJF
date 9999	L>c3E_T4EQ
date april	DDG;=YAB=j
date de	VBmYB>5>?;
date description	A@GDrcEIB/
date du	CF<EEE>^^L
date due	KLLLKLMNKd
date et	JKLKHJIIIg
date expiration	NIoIHB>GH=
date filed	@_JHLFeJH8
date indicated	PNCMMgBELD
date issued	IN9a7=TK>c
date january	?ZIg<FFH<9
date july	HDIhCG=UCH
date march	YIMGAIJKDd
date may	CVIRSAGGAd
date o9	DED@=TgG6O
date october	GJFTHdWBD4
date of	TFh85Z[JG6
date particulars	FHIIhFBFU<
date sat	KMMEJFFGHi
date transaction	EHLIgJKMI>
date we	IKKGhG:JEG
dated	=P@]I9gP4M
dated june	KLLdKHBGII
daten	3aABZ5*?YP
dato	0Z8b:3c9-4
datos	9?R@;cV>?J
datos del	BF<JH]gGI7
datum	LG4=KDRGLZ
datum 99	JK)A(IX"Oa
datum unterschrift	AEF@G:aBDW
dauer	Ce^FI<SC;4
dauerauftrag	IHKIiHIKG8
daughter	E4OAA^Z@WB
daughter 99	YE^AV6NC@M
daughter of	?F9Y?Ng8=Q
daughters	ZLF;W<7@9b
day	<<CCA_gWOK
day 99	RKLD?EBDAq
day after	GNNGJ^EJ_8
day of	8?X[R4cMIC
day the	IJLGDKgYD8
day will	JLL]ESBJa:
days	?:<MG[J=Ui
days 99	A=G<N;=BeZ
days 999	?EF??U=U=l
days and	SII:DX<TUQ
days at	LINHGHJMKj
days if	DHFcDFKX;O
days in	DIMACDDI[d
days of	YSGTL=hB?7
days to	H^JGXXQLH9
dd	GKc8VA:?FU
de	NGYIR;MN8T
de 99	T73_71[26U
de 999	d8:d^47-0C
de 9999	:21CG"tR9P
de 9e	HJIDKHAl8A
de agosto	FKG@IDW=b8
de bien	EHG?Ga4aB:
de cuenta	DEF[[D<IFP
de droit	BF?aCZ7VY3
de edad	>BCVe?WAB2
de emision	BD=_;Y@GEW
de enero	D@Y=DAT8^O
de etat	IF>DHGl>E<
de famille	cDZEC<L><7
de heer	6;>h99UNU<
de junio	?>87=?Xc=L
de la	?4Jg"Na.a>
de las	@EAbA9CYa-
de los	FEAZ;B^FGR
de loyer	KLLBLLHKKe
de madame	AHHfGBS;=G
de marzo	X=6;V>Z:>U
de mayo	>A<f:VV2<H
de mes	AIH>GDf@EQ
de nacimiento	:9i;=O[;A1
de naissance	BFeAGBa<C6
de nascimento	HIQKJF<IHc
de noviembre	CIF?DB^a@7
de pago	b==Z[T69:=
de paiement	<_C=@?;AZT
de registro	EDe@EBG_F8
de salud	SG@BEm;>F:
de san	>b>:5=RZ<L
de seguros	pEBA<<;CD3
de sleutel	?BCVA=_88U
de su	DHE<EVh@D6
de votre	I;<6;>a75o
de9	?B<9<2V9=p
de9 99	BFA>B6>@Br
de99	75@YgR29DQ
de99 9999	75@YgR29DQ
deal	@GH>a9>A;c
dealer	6>V8W5,<<s
dean	@G=;?6^e_3
dear	TI@Q9U?WUR
dear dr	EKKAIgVEBC
dear madam	bHI?YFZD>4
dear miss	CEIfDZ@T7?
dear mrs	V>BEPLLK1e
dear ms	a=B>Iea+E<
dear sir	aYCG25.J-c
dear sister	hMNCI>I^B2
death	s1,;R3M0l+
death of	WGGZXB8AUE
deaths	JJLJMAdFJF
debit	IM>Yk6Z>/C
debit 99	HLMGFDeMEE
debit credit	AAFdhFBGA.
debited	IMNLfMHNJ@
debtor	==G;mAXF2B
dec 99	CGaYY_@GC3
deceased	T;3/.Om@TC
december	eH0aT"M<f:
december 99	cGHA8AdD>N
december 9999	MR6WP+HNj8
decembre	@D?:BAL_ZS
decembre 9999	@D?:BAL_ZS
deces	AG>CFGaDa;
decide	@H^BFHjA?4
decision	DZPaF>6@a6
decisions	JKLBHEjCG<
declan	GFH;@CV>aY
declaracion	@a<<<;2=Ah
declarant	F^ACHBi<B7
declaration	Pj/G417U<a
declarations	qJKHFHNKG>
declarations page	eMNMKLJNKE
declare	YLD>F@W<Ae
declared	b]C@OF[?;3
declined	VKMIBHAJGd
deducted	RuDBR>;D0.
deducted 99	IgLJEKDK@A
deducted 999	EjHICFEI==
deductible	~BAA<>9GC;
deductible 999	nGBFED?IH:
deductions	Ca@J/=9Ew,
deductions 999	E?JJ>GGKn<
dee	BD]==9?ABa
deed	??:~27G96#
defendant	GFG9HGsGD:
degree	CO<@B?6qa<
degree of	KKKCGH?lGC
degrees	VGH@E>BEBf
dei	(R0a'gLV-5
deichweg	hL><?5Q7KH
deichweg 99	oSGGFA;A56
del	TfN;=FIM<G
del 99	Y82R6g*7:L
del altiplano	>@aBg>>>B0
del padre	GD>?ED^cG<
del sur	DDAD8D:cEZ
delacroix	==>Y3=O@;j
delega	a^:?A6a@@5
delighted	BFH4B:8nXL
delighted to	CGH6B>9oZC
deliver	FGG>APRGCh
deliver to	JJIFGEDIGj
delivery	>C?0=9[:=|
delivery 99	JKIJG9CJEo
delivery of	MMNHXJdIH9
delivre	AC[[D@a5:6
delivree	FGWEFHVG^;
dell	-1VS.NUSX?
dell appartamento	GJJSD>fDH9
della	.VRIV8OK+V
delle	?A[ZE34a^9
delphine	JKK??HFGHm
delroy	==8Nb?SD:a
delta	?=B6NA6^Ag
dem 99	dBD=Q_/5R=
demand	=SGm7@FH:S
demand charge	KMNHHNMOJd
demanda	CIHCEZe?D9
demande	5:Q8aSNJV<
demande de	<?R>@YT4[K
demeurant	ADAfB=W2S@
demirtas	DFDBF;Y<ZU
den	9.%a:>MQRa
den 99	99?S;/VjN>
den betrag	8;DYP3b93W
den erhalt	9FHXJF>Fi5
den namen	HHJ>VF1ZDa
denied	kMHBG>;G?H
denise	68Za,aL5/a
denmark	F]bAFC<[<;
dental	]A1-KwB2:6
dental practice	JNMJMkHKH5
dep	>@A;aT>C:e
depart	CDEH@AEF@r
department	CUiLCY33SF
department of	2TaG6TNE4a
departure	BB9?@?@?<~
departure 99	JH<JGFEHIl
depose	IJJIHGCFDk
deposit	5:9ra.[D/I
deposit amount	FHJiELGLL=
deposit balance	IKKJdLIMIM
deposit is	JJKiEH@KHI
deposit of	?CEND;6c-j
deposit rs	HHD_BC9GC]
deposited	9ZIC@FAIWa
deposito	:BBYi:WEC0
depositor	GIJDfKJMEA
deposits	@CJQlGFJQD
deposits and	IIMKjKLMK;
depot	7_AUPO.8JT
dept	8H@B6^8Cr=
depuis	:@??]e11aG
depuis 9999	@CDC^];B@O
deputy	IGKCGC_VY;
der	BVIK/DKLJX
der wohnung	GIHEJBOCEd
dermatology	KLNIJjKLJ:
des	RJ:NL;]YBH
des tanneurs	SAU>FD69cM
des tilleuls	GGFJI<EWGc
des trois	Z?@@><7XTT
des versicherten	GKHJKfDGJF
desa	CDPEC=d@DB
description	ES@OTa8F@d
description amount	DEKZoBGJD<
description charges	EGLI<fJKGN
description hammer	LJNEHJGLJk
description rate	LLNKHMNOMg
descrizione	?B>BA2AB[k
desert	VOHC[C]Z>6
deshmukh	ISaIIV8HUU
design	GEM<;ECH?z
designated	SJLHYFPZY;
designation	:;>>O;4=_d
designation qte	JJLKHJKIHf
designe ci	JKKHKLGKJd
desk	AT7Q%a;WDW
desmond	=CCTYJ8Q:_
destinatario	@E?B]7A>Ed
destination	]KJIICBaB;
destine	CGDGeFBBAO
detach	H^LGY[LNG8
detach here	KaNI[LNOI<
details	SaMSX0[AU3
details of	FXSSI@WW9I
detlef	e=@;?11<6g
deutsch	?CI;D4Eu5)
deutsche	48CHTB9Ep>
deutschland	IJUKKJHLHd
deux	7<6-S:bH4b
devi	FDa;]GDHBY
device	PFIEAHdGPI
devika	EHGTZG]JE:
devis	6AAZ=76;9s
devis 9999	GJLJGIIHHd
devis valable	BJJJIEDHIg
deze	:^=,>KYj2+
dezember	=AC@Q91;jV
dezember 9999	BGJFTB9>l6
dharan	JKGIJaE_H<
dhr	?BB;@QPYVT
di	=R:C>d?L-X
di euro	FHETc8VAG4
di locazione	@IGaB;d@F;
di nascita	CabEF4SB:>
dia	<@:4WWQ0_K
dia de	DE?@BaX:AV
diabetes	KJFDHnBCC7
diagnose	EJHIJn?CG9
diagnosen	FKIIJiAGF?
diagnosis	KEBD@x:@6D
diallo	CCEACS<W;c
dias	I6KD+GXZ^9
dicembre	EHHfDd;BH-
dichiarazione	BFD;c9QACN
dictated	MONIMeIHLB
did	I:=TMQ-8_[
did not	FDEc6X+4VS
did you	KCEEFO9JZa
die	IP%F(QfN^=
die betreuung	B>HFGX4XAZ
died	SPL?g@NAU7
dienst	;>=5>T,5pD
diese	IW7.T#pf%"
diesem	UBGG^_=CY.
diesen	@=GETC3b?V
diesen bescheid	A=GFFC5c@X
dieser	^O0b?%FMQ%
dieses	R5>[A6M4,g
dieses schreiben	W9BCF?U92c
diet	EHCHEn<ABN
diez	@GD?B^h:@5
digital	@GBFNXS;A^
digitally	JUACHEl@F?
digitally signed	JUACHEl@F?
dinner	HKJYGCDFDf
dipl	ADC@G93l:N
diploma	BA;?C<3vR5
diploma in	IHIDHE?lB?
direccion	>[d<=91]@2
direccion de	DBcAC?9_F:
direct debit	TZIV6FAF@Z
direct deposit	GWNJMKHKc;
direct insurance	fLMLLMILKA
directed	HLJJIHMDEg
direction	@gMCCDCXI6
directly	RXJ??@Y]4Y
director	I3L(]QF]_<
director of	EFG?=YOb0V
directorate	:Za?A>0=[M
directorate of	?CdBDC7EaF
directors	WYJ<A9VC;b
directrice	D@><E86v;3
direttore	8;=4oZ*6:@
disability	TV@:W1E;O_
disabled	GHFHJ=PEDf
disagree	WbF@D?8B4a
disc	GF@HEUDICq
discharge	CGAC?pYE?/
discharged	IMKIKoFEF>
disclosure	QLMZ[JYLD:
disclosure statement	JKNJjLKMC=
discount 99	PBKYDHGKHh
discounts	iKMJGJIMKG
disdetta	AKIRD>gCH=
disease	FJDIJiARI;
disp	EHGFGmDBG6
disregard	LMMWGFCIDe
dist	=CV[[>ODZ3
distinction	MNNJLGHdIB
distinguees	?FEZGCX]@9
distinti	aCALa/a:@+
distinti saluti	bHGX@9YDG8
distress	MLJNJVKMa<
distribution	;5D=PA[F6n
distribution co	JFLIEMMNKg
district	+FTQ-(X8lB
dit	O+V"S"JM"e
dit besluit	IIJCJIE?Hi
dividend	BRG<p@XA6.
division	MVH198jUT:
dkk 999	ILKYHAFHAd
dl	3[mZ3RB32"
dl 99	HJHJIgFJGC
dlamini	]@<N7KUPa(
dna	@B<jBL/Q<E
dni	5<O8P5i78S
dni 9999	DI@HGEkEG>
do	?MZ6YO[I%U
do anything	^cG>AWA>9M
do it	HKJ<a=BFEd
do not	DLV@TLXO<L
do nothing	FJKAfHC[C;
do the	HKK>FNH?Dj
dob	?8h67}FG0#
dob 99	19f79wKJ2*
doc	D?Yk8:3DJR
docteur	EJECIp=<A5
doctor	a0B11i1Y=R
doctor dr	XD>EA=2e?]
document	W8bX[<.=2S
document no	HKfYJGAGID
documento	N-M.1#M*Vr
doe	Q=P:caQ;5B
doen	]JF=GD7=Db
does	YFG/cIg=4R
does not	aDH3^GiA:M
dog	YC@NC:UX?R
dokter	BC<@Fo16?F
dollars	@DE_b<5D>S
dolores	<GF;>?R>Zh
domanda	E:d@G[2AE<
domestic	aCCRB<ZCPK
domestic and	dMLMNLFKLE
domicile	FERHFFhFAA
domicilio	P:Y774Z7YP
dominic	CHHVP9>VAa
dominio	C>9i@D4CDU
don	RA8QH>M"Tb
dona	9>91TRfL:H
donor	6FdP8h893A
door	3B.xEJEGLG
doors	PIJDHBBGFf
dopo	ECFaCZ5BGR
dorothy	BaGC=aOF;8
dos	;<-Y3b+65b
dose	?B6=D~:<=*
dossier	2>93=<_8eS
dott	+.E"Uqb#-6
dott ssa	BB47@^g:A3
double	AED]?a@<>U
down	I<?%_ODUGY
down and	PMMDHD?JFj
down payment	CEIEe?XCGB
doyle	AGI?P6M8Uc
dr	W-%"(~/N'"
dr med	G<:6<~O-3"
dr van	]LJFHg@D<7
dra	T9678i-k9%
drafted	MNMdKIHJKF
drafted by	MNMdKIHJKF
dragan	HHJ^_EBFP8
drawings	HHL;BBeG[L
drawn	DC@8a8l8T:
drawn up	LLGFICmAC8
drei	S:@79?,[eL
drei monate	]HJGB;@Hd6
drink	EJGBFo>GAH
drive	c:?TKH+8eU
driver	N8o9/F@=/p
driver and	KLTELICKKd
driver license	GAvTA86DB-
drivers	aJKJBDCK^8
driving	S;k4POOT3.
driving licence	HBlBZ4R??2
droit	a>5X;_'PT*
drop	WGA?@a:T;V
drops	GKEHIi>DDA
drs	@C0@B9f^>M
drug	^KKEI[GBX9
drummond	EIKUDDUEd:
dry	@CDa<G5R=_
dt	<>_;5A09aa
dt 99	@BA=<G3@ai
du	TAU/I3CNGh
du 99	M1^,6-I,Qo
du lavoir	?BT@CB<V;f
du logement	DJJgHF=BCJ
du lundi	FHIJIJGIHl
du marche	cFF?H<CAC[
du titulaire	DD]FGG@Ea8
dube	EEGBDCPECh
duc	TG^;@:7S:a
due	Cf7bLI>BC^
due 99	NV=6T9O8Ge
due 999	<V@SQ-?@Eo
due as	ZLOWEM^NI9
due at	QLLFXKaNL9
due by	CKIa<E?W?V
due date	OM@RZG=E5g
due in	?9F8?Q6Xd>
due on	9QAnI><Q,N
due to	GRHY=c:G[?
due upon	MMOLHNNOMf
dues	??Da5>7YdD
duluth	EQJCFIFDgI
duncan	HIKGZJaKX:
dunmore	@SC=VR9?K_
dunphy	JKMCdFFIEQ
durango	PKLBJEGJHf
durante	GGFAFV<=Gg
duration	HJlEUFDGF:
durch	%,3TCHdKMN
durchwahl	<PDBET9?8k
durchwahl 99	BAHFH=AF<o
duree	W>S[b<3:T*
during	B[aGD8abE>
during the	IZORGBPhP*
duty	NR1_?b>9SG
dwelling	]CCkAD8C?K
dwelling 999	eLMJIMMNMH
dwight	BCCAhA=DBQ
dx	DICEIf]GD8
dyer	LMNGJIMKe>
e9	01tD/+J2.@
e99	A]>CCj;EAC
ea	DAoEC?>CCT
each	PKDLT5ZSAY
each month	<YE^H6R@9^
eae	FHfGFDBGFT
earl	aGH@=;>?=n
earn	U[KHaGCGK8
earnings	7BCA:>RB~&
earnings 99	CQII@FDJm;
earnings rate	KCMMBKKNdH
earnings statement	E:JK7FGLo?
east	:SXM;8C6Zd
eat	DHF<BZ;l:B
eau	CGF[CE:?Da
ec	@_?SAV:T>R
eccles	HD<>HC;ADo
ecg	FJIFIlBFIA
ecole	ADF>A;9n9M
economy	DFACCACBDs
ed	9>a1-TVV*K
edad	V;9QaaO6:(
edge	OMNdMIFJI<
edinburgh	KIK?BDWBm/
edith	FIK<Ef:;QT
education	DG;7K)7{V8
edward	YGJM@>;C=o
ee	KF~B@G;ECP
ee eee	JJWJJGIKJe
eee	BEX@@DABA{
eee ee	LNHMLKMMMh
een	%aaP0@DYEF
eens	=aD8C=46De
eens met	DbH>FCB;BX
eerste	AcE<C@<8AZ
ees	8>b@@l;>;3
ef	HJ]IJdCHG<
efectivo	>C@Da7@EAe
efectivo 99	>C@Da7@EAe
effective	xFF9[@OG?<
effective 99	qIIKNCHKC7
effective date	pJIFGHQKI:
eg	;:CZi<7<6N
eggs	AAC7@Q9<9p
ehefrau	^:]B@7Z91L
eheleute	-Z;w:'F-)E
ehemann	?AbGGY.>9S
ehlers	;BFBF9Y>l/
eigen	h3b/3)X-)C
eigenaar	3;487.r5+G
eigenen	CFIEHR^=Z7
eigentumer	>EFhH:R?8L
eight	BDGaJH<aMQ
eighteen	TKK?TMgW>.
eighty	GFI@kB?A;W
ein	U]KF:Y+_S5
einar	:777A:e?a=
eine	J+8.H(tIS<
einen	G3:TV_FC%W
einer	N,5aJde..,
eines	75C9OI>[3g
eines monats	A=GFFC5c@X
einkommen	B]DEB?.0=k
einkommensteuer	HfIJHHGIFA
einkommensteuer solidaritatszuschlag	HfIJHHGIFA
einkommensteuer und	HfIJHHGIFA
einmal	ADI_F]4T>D
einschließlich	BHDEJp7@B9
either	PIIKV?iDU9
either side	HLKED>nCS1
ek	FGXDEHBIId
el	RO8G6KVP6V
el 99	FGBiDDR<F9
el dia	CHHAa^->Ba
el idrissi	I]944CX56[
el presente	8<5T<SCk9A
elbtal	8CHBaB<@j@
eldest	AHWHH=d@C>
election	IQeaID@IH<
election office	JMeMKEDJJG
elector	ADuCA;6?D8
elector name	JLfLKDBJJG
elector photo	JKeLIFDIKG
electoral	CFv@?;4@E5
electric	BDG;<DPG@~
electric cooperative	MMOHGLMNLd
electrical	BDcYGA?<>W
electricity	<:DT=@GC=~
electricity bill	FBHFPGJKGh
electricity distribution	GDJF?IIKFm
elektronisch	@C@AHaf<?.
eleni	Ga@AIT>aB:
elevator	EHI_E?8B]I
eleve	?AA:A<,~*+
eleven	>FIF?:;_aQ
elias motaung	]KLAIEDcC;
else	<?@g^2UP*I
elsewhere	MLMDIfKGCI
eltern	@?C<B@IZ@^
elvira	B^U]=O9@D7
elwood	FKK<G@cIBU
embassy	BGm<DAJ<>K
embassy of	BHk<DAK<>K
embrague	KLJGJH=EHi
emeka	@BV>?J7O<i
emergency	*8W2B}JAF<
emergency contact	5=T;Vaa?5:
emergency department	JMILLfHLJB
emi	[EH>hDA?X6
emil	<A<@ANQY=X
emilia	a=A<?W]<=F
emily	maAL?4QE=8
emily carter	LdNPKJHLKD
emision	=?S^8V8CAZ
emmanuel	ACFZR>7C9c
emp	NMG=9P=AkG
empl9yer	C[BCEZ?H^6
emploi	EGHIJI@5r9
employed	FCF=<=G=~/
employed by	DIJDDFNCn:
employed with	KMMLGHHIdG
employee	La876-='~"
employee details	LfGMKKELAG
employee name	?MBE8;:D{1
employee no	G@KK?JHKn?
employees	KKJIHKXKg;
employer	]fS7CBCLk"
employer contributions	@@LJcJHIX<
employer identification	KgLMLLKMHI
employer name	JrAE@@=GR8
employeur	BgAHDG:E]6
employment	<YM455^3~"
empresa	EHG=GCL>m2
empty	MNNgJKGEG>
emre	BIaA@^9F?L
en	9@)ZC@XWAa
en 99	KLLJMHIKJd
en cas	FIGFH^<]Y3
en de	4=;O>6X*V_
en el	a?QO3]@Ga2
en la	"1W%LI,ZeX
encarnacion	DE@EE^SAa6
enclose	?NJ:>ETC]Z
enclosed	Q<V?M&KARi
enclosed form	KEI8ZBN@S[
encumbrances	HHEnEJ:GJ:
end	;?ILk7?<[W
end of	0G8Th@?EPW
end on	CLLIKD;Ga^
endang	GDDDC>8jAJ
ende	9:EaCXV87M
ende der	?>G>Fa];<S
ended	@dI@ZDRDU/
ended 99	BeKCRHBFW8
endet	^aFBC=/4d0
ending	0CBIn727gS
ending 9999	:;GCa@?HHc
ending balance	EGKInIJLF7
endorsement	dKZKKJFMJ@
endorsements	hKaJHHELJ;
endowment	eKLJCKHLHA
ends	8>@Z_]@3W@
ends on	AEGAaR=;XN
enduring	KLMJJFHeIE
ene	KKSLJJJLLk
energie	IKMIIKKIIg
energy	=?BP+A?P@}
enero	D@Y=DAT8^O
enfant	^7169-da.C
enfants	8a8:8=H75i
enforcement	JJLAGHGGHg
eng	8>;U:ORa8Z
engine	YX2:B@3A>j
engine number	F_7DJJ@IJ]
engineer	2:Of8.87qK
engineering	KKHJJJEgIE
english	.5.?E^XuK1
english 99	JGDIGCFiD=
english copy	;BC<9Tg@ZA
enrollment	^H_IE??Y::
enrolment	RA_?A10q:4
enrolment no	HGdGIGESGB
entre	BCC]]FZ>A3
entreprise	=@BZ@E^;>W
entries	=PaU@8VADU
entro	6AAI94b6>_
entry	>U[?V/aI8L
envelope	IKMRD=BCGl
ep	>Be>=96:AV
er	L^Q;+,^"ST
era	ECD9b;6BFY
ergebnis	B@GaFX4:@O
erha9ten	BFJGHD:GBk
erhalt	1;[UD8a;c*
erhalten	@q6TEZO#B-
erhalten sie	2lAaRPQ21*
erhoben	7WB8=9Za6I
erhoben werden	?[GBC@2b;Q
erie	YIWJH^FJH:
erika	DIhED>@FCC
ernesto	HI=GHFgFIW
error	DEG@^FhDU:
erstellt	QY<=?6b4LI
erstellt und	WaBDDAU;SB
erteilt	+?jA?4T5a>
erteilt herr	;8dHH>8Be3
es	J-hE,FV25R
es betreut	]FFHFf=JE5
escrow	ACHiZCAIA@
esi	:8Q986f?UD
espana	?@eDDC9DDY
esposito	GG=;B6_FHd
essere	?DAYca.:D.
est le	EG?IIHGFFl
est ne	JHAFIHh@G@
esta	XA?2:::O:q
established	A:f@?a?C;5
estado	<3^P38Z:=U
estate	3W?[.Mv6I2
estate of	8VH:1]kAR,
estates	=EH^d=PC6G
este	a=7Qa+A45]
esteban	Q<aA<AQ=NN
estimate	JBBIE]U>2^
estimate 999	:GK<URaE>V
estimated	ZWGR6;RDb:
et	)*R8?N]QUY
et de	CDL?C@d[AD
et prenom	=DSEBD:KdK
etablissement	=a>BDD^Oa2
etage	EDH]DF<DDa
etat	:dG:Z;_23=
etat civil	Cc7@BCg:=4
ete	>DUUM5DhR-
etienne	<C89ld369/
ettore	CFC?EN:AEl
etwa	9@D@Ec+Y=Y
etxeberria	IHHCGB@BHj
eu	?C[CRa3BA_
eugene	EFBES8_FAc
eugene or	JJJHFDCJHk
eulalie	FLNEUGDIAe
eulogio	ADCGiXCHD4
eur	_G2BA-@0Oi
eur 99	,826WWY6NS
eur 999	A9;fZ/-9NW
euro	%G,J^6N""o
euro 999	@CDP:3d;BW
euros	Y;6a[/U-0G
euros 999	JIICIICDIk
eusebio	LABY=;PE@d
ev	EFB@Ha6h=8
evangelista	JKGGE_WVE:
eve	@De@BX49BC
even	SLF;RA:=<n
evening	;BC19_HgQ@
event	WHHAQ<aDMW
ever	B?]NFHU<PH
every	>E/A@haV[)
every month	JKMKXI?dD=
every second	DHG>A:kCb/
every visit	FKAMIlEFJ>
everybody	GKKAB^>[b6
everything	IHGTTaE9TH
evidence	_HZTCAVEF9
evidence of	aI[WEFAIH<
exam	=?/O;[3i:Q
examination	?C;8?r-l3+
examinations	EG@GEA@oA?
examined	?[BA8pVF30
examined by	H_GHIaEIF<
examiner	aEDFFY<8^;
example	IVJ;OF:];U
except	HLLJFJQNLd
excess	pCF@::9E>T
exchange	ACEWa:Y@UV
exchange contracts	LNNiKJFJJ;
excl	IIIJJEJKJm
exclusions	dNNLKKKNKB
executant	KHIfGIFIE>
executed	NKLgRJIJHA
executor	EJL@^EjD;8
executors	EILFYHgHB<
exemplar	9dUAF=[@97
exercise	?E>:@^d@;L
exp	?>h>=^W@>;
exp 99	GFmHGNEII8
expect	MSNGJGFFCf
expecting	INNXJUGFa8
expide	GJGaJZ;UG?
expide el	GJGaJZ;UG?
expiration	aCnBA<1ECL
expiration 99	RMdJJFDJL@
expiration date	dE[DCA1IFW
expired	LLGDKJiKK;
expires	7UbQ&-:*Tg
expires 99	@?MTDAFF@k
expires on	Nca<>=3A[I
expiry	a0r;72;9ER
expiry 99	bCXGEF;G]>
expiry date	V8h<>9,>;b
explain	CKGQBWPRg-
explained to	LNILLfEHGE
explanation	mMJGT?FJG@
explanation of	nGIGU>EJG?
expression	DKKAKJhAHA
ext	A=@bUG0OJX
extension	cMTSCYR>K'
extra	=B=403R^Td
extract	<<O392b56d
extract from	HHaHJI]HI<
extrait	CaB@GDe<B7
extrait de	DaEBHEa>D9
extras	gMNJKLING=
eye	JIECF{;@>*
eye clinic	KNNMLhGJI@
eyes	@Bo<VZ:<=4
ez	ILGKJGEIEd
f99	AFCDRi>FDH
f999	GJJFJJFKLi
f9oor	aBFABB9;aN
f9r	?GE=CkR@<M
fa	::W<864a<_
fa9	EFBDC>?RAi
fabrizio	Ci6C?JKBC7
facebook	JLMLPBLLKh
facharzt	EKIJKlBEG<
facharzt fur	EKIJKlBEG<
factory	RMLGKD@Ji8
facts	LNNKMMfJLH
factura	8??B:Q<C<p
facture	*4782513/~
factuur	45=9<Y9:9o
factuur 9999	CDGFE?DDEn
factuurnummer	CEGGF=EEEq
faculty	EF?[@>8lBC
fahrer	a@A>@86=?h
fahrzeug	fBB>=86==d
fai	MMHLMJMMMe
fair	ACFY:6QGbO
faire	;A=ZbRK]7)
fairweather	BDKT;cNA;U
fait	L<7T<8[TXF
faith	IMLHKKeYG:
faithfully	a<ZQ=,aP?B
faizal bin	cJHED@@Ha:
faktura	>8=A788:4y
falk	?=FKIX>Gi;
fall	QA:1:^Ej2J
fallig	=BH_JC4C>e
falls	LFE<YLHCeC
false	gKMMMG@NVC
fam	HQICEDCHGg
familiar	gDAD?<8aC5
familie	L7>Z<1TR,^
familienname	/4H-4"v',R
familienname vorname	<@9<@4d99Z
familienstand	<B?CCU^@=Q
famille	a>V987]33J
family	O:BD0VXSWK
family court	HII@FSfE?O
fan	HJJKKfEKGD
farah	FG^EHc?S@5
fare	;?aUF02<9q
fare 99	JKCIGBCKEm
fare 999	JKKHIJJKKg
farida	GKVEE^]ED3
farm	F8=6g/.Z._
farmacia	;>:@fY:@;H
fashola	?B@_BUZ5a<
fasting	MNLNNdJMLI
father	5+T'0@|^OA
father guardian	IICIHV@hD8
father husband	?A<>B>8DjZ
father name	9;_J?+bcE(
fatima	CF@_JG<D[G
fatou	C?>;>>=];f
fatt	GIKLIJIMJe
favour	AEGf;7^C;I
favour of	AEGf;7^C;I
fax	OEFX>D>IPl
fax 99	KLKLIJLMJk
fax 999	FIJeFK@QDH
fay	ILiJICBIJ>
fb	KIFKPLDKJd
fdic	EJKKkFGNH<
fe	;;j866O59_
feb	:3TWg<D*8Z
feb 99	@?Z9MOE;;a
feb 9999	G=LaX*@8IX
februar	cBFCE@6aB=
februari	>aCXA83Ua:
februari 9999	BbG]E@96_4
february	@O8]NKIf5L
february 9999	FQ6^NCFd;I
fecha	R"^AOX(""f
fecha 99	S3(+CZ"/.w
fecha de	56qX/J"9;Q
fede	GJHDBa=<E_
federal	?[a?a:PGd2
fee	'A;VgFeM2O
fee 99	.14Ed,;4Kv
fee 999	,R5@LSVaUB
fee and	@CCCf?_F=@
fee for	I^L=]a@A<>
fee is	AHH_9:fY:-
feel	GIGIMj>IE;
fees	A1:Ch>UULO
fees and	=<IKeF]AL>
feldstein	ZHKaA?aJF;
feline	KKKLJ6JLJl
fell	JMMCHMIHJi
female	>=Q=>@sN2I
female date	JK<MMGhIJH
femke	k<@P=<;@:M
fergus	GJK;DE[dF:
fern	IHQGCIDCIg
fernanda	BICCgH9GEQ
fernando	Ha9F@AXDEO
ferncliff	TMMLJ?HKLd
ferrer	gGDF?aAHE4
ferry	OLHaC>MV<K
festgesetzt	DcHGFF@cB0
festgesetzt werden	HfIJHHGIFA
festsetzung	HaJJIJBdE3
fetch	HMN<GDE?Gt
fever	=B6@At07WP
fevrier	8?;j><g382
fevrier 9999	GIEBJIhEFF
few	QJHAF<Ae?T
fi	M>YADZ9S[D
fiat	EC@AFD>IGl
fibre	JKKJ?JGLHi
fide	NRKKIMdFJK
field	FL@]JDW_I;
fiets	PBE=C>4E<m
fifty	CAH9]V;[;V
figures	G@E7Q:=SiM
file	?RRK:LWKi5
file no	FCa]CWNCD6
filed	7m@Y>VV<W"
filed with	FbLGHaFKH3
filiale	>^E<q<6B<)
filing	GhIFCFFJTK
filipino	IJ;WUG^CW>
fill	?RE:[Qa>TC
fill in	HVIBaD]B;E
fille	AF?>E5aaAL
filled	AX>ZCf3?PD
fils	>Y;:=dVR4?
fin	KBV;@8G;Ya
final	EI;G;_BPS^
final report	JIJEJR?IGd
finale	A_8=D53k>5
finance	./4)y4Th&@
finance ltd	HIKCiFFI?H
financed	HHJHqGGIG/
financial	T9@2c9_9[I
financial planning	JBI:a6<AaP
finanzamt	M~<:93>0("
finch	,6U)j4NCWO
find	Q]Jj8Z><7:
findings	HJHCJr??A9
fine	4C6a0OiS/?
fine of	DIHZBBiF@7
finished	JKKW?>W@;]
finland	GJ]HICBBh8
finnegan	ILLIKdGDFQ
fino	?BA6a71>@a
fiona	:BC@@8c6Ya
fir	EINGY?gFBB
fire	gECd?D-KX>
firma	"aJ"KGGcPL
firma del	D^eEC70UA7
firma sello	AEBA?[8=_U
first	;LEGWADfZI
first aid	FEEBBW>[_0
first day	EBDK=:Hdg/
first middle	GJDIK?dJIR
first name	9eL8:PCN-^
first names	YDZAE?1DA[
first payment	IJIE_J<JHX
first year	=CE9@7]WaE
fiscal	DgKCAEBGAU
fiscale	=fSB?54=c0
fit	;EXK=mT8.C
fitness	@IFARO^F9X
fitting	<W=2-Rj94S
fitzgerald	gB5??a5;4?
five hundred	CGJ;]F>@;i
five working	IMNGIGEJeE
five years	ZJKZEE^G@6
fixed	?9AWk6Z>JF
fixed rate	EIL^_HFID9
flat	:;D~P<"-:I
flat 99	K9Kq^I980<
flat no	GIJlWI;GE8
flats	WEGaD?Nb90
fleurs	JIGCCF<CGg
flight	?ACA>=8<Vt
florence	UCFkXX.=3>
florence chester	HJKaWX@HE9
flores	Q??Ad<:C?V
flowers	KMMKKFFKJe
fm9	NNMNLMMMMd
fm9 99	NNMNLMMMMd
folgende	QYC>P;"=X^
folio	791ZUYT[=;
follow	RIGDJlLDCP
follow up	HMGGIvCFH6
following account	GKKJoLCGD:
following person	eKKF]F8EC<
fondo	EB<_C>9Dj3
fonds	=C7>l>6<;Q
food	J<cHHG9a%X
food and	JFaCC>KJ1b
foods	HRLLeNKMA@
foot	FHGCIf?JEM
for 999	AFHcK5S;9Y
for 9999	bbAK01NR3S
for an	LcI8CU]b;(
for and	aJJdEIADA;
for another	LIVYGD6FCc
for april	JILDAIGHQe
for being	?JMHTIJJCd
for dr	HLMCJJEDCe
for employee	KhKLMJJLEH
for five	NNNDH__GB:
for hearing	[HI[GB_C@7
for her	DJJCD9a?T^
for his	IKMEG<KHcW
for income	E]HCDFB>:e
for information	CdKFXHHHM;
for leaving	EIBbFB:_Z7
for letting	MNNaKZHJK;
for me	>ICO?_gB=<
for mr	]KNBH<WG>X
for ms	GJJFI=BGDj
for new	HHH;JF@BDn
for office	IIFaHUQGF;
for official	[L^LMG<GJK
for one	AGJDZ8NgW;
for recipient	IfIJCHFKHN
for rent	JIMs@MGLH1
for residential	IJMeKMDLI?
for review	GIKgFCJH>H
for rs	HIMMCJ]La:
for shopping	IJJKHFKMHu
for six	ZJJ;A@_>h.
for ten	GIITDO;C>f
for the	KBC?J>gTPT
for this	UW:J?i:9KG
for two	=JHPAh;MJN
for us	ITLUEFDFeE
for value	MMNIeLBLL<
for weeks	MNMLJeILJB
for what	RKLHAKFJJe
for work	AHGAAm:AWD
for you	^GEPVV,G'[
for your	VQAX5CQYWD
force	_KLBBIdHDJ
ford	GCCCDDZDGe
forderung	U9F8=5j?=I
forest	FHBKII?IgM
form	T^Z<T;c>M5
form 99	GDYBBD<FbM
form 99a	JEAGLKCKJf
form and	OTKa_EFA;;
form for	ZSKHZ<F[H<
form is	[UTb>J;KR<
form no	HZ2HJGiJEE
form of	HLMB_FdJ?>
form to	TWFAFX8[X7
forma	dDFIBZDIE>
forma de	dDFIBZDIE>
former	CGN<DAcTQQ
forms	[PIC[8HAZE
formulario	?]b=;81@?W
fort	>ahX8A.=<K
forth	NMNEKLdLYC
forty	ZDHRUB4AaS
forward	P?DEn56?DS
forward 999	JGKGjFILI8
forward to	BJKOU>?BDf
foster	LMLDHEnDE8
foto	=@bCG@(A>j
fotos	BDGAE?a;?a
found	S3mJ%.D6U^
found please	ZGbHEBB;?M
foundation	@IIXZc7a:*
four	JV=D:BdN[E
four hundred	IGLE;EHZGa
four years	[HG=DJYMb,
fp	HJZI[IDK]6
fr	?.L((GqI)V
fr9m	ACCa>4J@[P
fra	fDD@9<6^@4
fracture	VMIKLeHIHB
fragen	]BHCV<>E[F
frame	KGH?DE7Dd[
fran	EFlGFE9GD:
francais	DFEGIAcYS5
francaise	6Ts;<:N51=
franchise	rAH>@6=B>9
francisco	LJLJdIJLX;
frankfurt	DGJbC:AEDa
fratelli	aCAY>08?AY
frau	NZ>>%FELN[
free	?7QUSGJO>[
free of	@>FXBP1>[b
freehold	LLLiJJBJJ<
freight	@=D<2?<?Wr
freja	DIGTCP8]:V
freuen	:9F=^35j4J
freuen uns	:9F=^35j4J
freundliche	gh425<C-P5
freundliche grusse	laA@A6/?92
freundliche gruße	U;C@B;V;aQ
freundlichen	WHTDATRaQ*
freundlichen grußen	YKUECHI^S0
freundlichen kollegialen	JMMLMdFIIE
freya	HHBCJACYEd
fri	8@:25KBLah
fri 99	BGE:>8VYTa
friday	I:K_NOJ>m0
friday 99	IMLiH[>VB/
friday and	EG]6C?9:fT
fried	MNLNLKNNMf
friend	>CE7Y+H;6t
friendly	iKK==CUF=@
friends	DHN=S<8?Tk
frimpong	?GDeXAMQ?@
fristgerecht	Y<?7C9W7ZK
fristgerecht zum	Y<?7C9W7ZK
from 99	a=FF<S(<kF
from 999	ACFMfS=C;N
from 9999	YHEID=<GT[
from april	Q^J;<CT>^E
from date	WCaRDA;HCX
from dr	]LLAE^@?[6
from feb	JMKkGHJFG7
from home	OMLFFcC[B9
from june	CHaWXT3]E'
from march	FILDcZ[FC/
from monday	KLMdHEBdA0
from mr	GKK@C<KMIo
from my	GIH?uB8D?0
from now	bKMYaHDHD0
from september	FHJ@>Bbf?3
from the	SOYZ=.KMEa
from this	CHI@:A;PWk
from to	UACL>9PCaV
from today	HJM[YH@Ha8
from you	X?FQ4-R_FW
from your	MVWFI@G1Ie
front	J=?V6dGIBZ
front desk	@FD:=o:@PK
front door	KMMfJ]DJF1
frorn	Q:<,2bM2Ia
frozen	JNNKeKKJI>
ft	Y<=S77T95i
fuel	D@@CQE>HFo
full	VS?G=:YAcL
full day	JJJFFFcI[;
full force	LNNGHMgJIF
full name	M]J::IS2j(
full on	aIIA_C;EAQ
full sum	JLN?JKAKFl
fully paid	KLM^aN=KL<
fund	S=:Zk%%?z"
fund 999	?JKqTFFKK+
funds	DJKBpG?I@>
funeral	p;>1+&Y4&e
funeral home	WIFI>;]GAa
fung	DD]^DUA<F=
fur	ET1P>PX4XE
fur 9999	FkGHEECEC:
fur allgemeinmedizin	DJGIKjAFFE
fur das	9aH@DAa@6P
fur den	)19a8Tm(-=
fur die	D(4,HU@XcO
fur ihre	7AB9QaY@7[
fur sie	VDIFdA<Ga4
furnace	BLKDGIFKIj
furniture	QDHFC=<HEu
further	;DD9HXVKbR
further notice	CGJB;ZYGBY
futter	dAGEHBZAD7
g9 p9	KMGMIdGMJC
g99	GIFHHXFJHf
ga	B:^WONN<a4
gaat	EHH^HD^a6/
gallery	KKNLEIKNEd
garage	^W5%L'BD(j
garantia	GHGHGA>GHj
garantie	:EEqC>:<@=
garden	>DCJXLBd+T
gareth	VPS<Aa8@GR
garnier	cEX>IG=RD;
gartenweg	?CCEGO8C>l
gary	HKI8EAaA@d
gas	-18kP#"/Va
gas bill	KKNKEMOOMf
gas safe	NNNHLKLLLe
gate	J2dAAIA="n
gate 99	KMaLIaD>K7
gave	CGE5@N<U6r
gave us	KMNEH@KHDl
gb	GAD?8E_CQ]
gbp	IEEJAF<IFq
ge	F;a380TW6H
geachte	/67b:UQG)V
geachte mevrouw	:>>bB8)+:i
geb	R"G?'sKU1:
geb 99	F%R'/qXHA7
geb 9999	aEKEF0@F>d
geb am	=FAaF[,aB4
geb o9	FJEFMpCGE3
geboortedatum	06.070r1a%
geboortedatum 99	9=67<7g8b-
geboren	%)(H-,jiO5
geboren 99	7;8a=7)d5G
geboren am	8:9);>eWNE
geburtsdatum	)ZN.5Ab[M.
geburtsname	7=?<=6q68H
geburtsort	;Aa@B:l;>4
geburtsort place	MNfNNJ;MNI
geburtstag	?EJCE@^aB9
geehrte	JJKA&2a@K[
geehrte frau	OMN"(7XERX
geen	CIG<IF^=@Y
gegen	;YD@A;/a7Y
gegen diesen	A=GFFC5c@X
gegevens	BCB8@:7afD
gehalt	DAIbg8=CB/
gehen	^FH_H=2@a/
geht	m@H?C>Y>?,
gel	HJHEJ9>dHX
gemaß	<?DBWMS?9e
gemaß 99	ABHEG>XC>i
gemeente	%0b"0'l"%V
gemeinde	;;:YA4j18K
gemeldet	CDZAW:TBAV
gemma	ONKJLWDaI8
gender	GN[EFcOB?7
general	RLZa7QJUK)
general insurance	dLNMLKKNJA
general manager	IKKEIH=FPj
general power	KMMEJIgJLF
generalagentur	eFJEG>CE>Q
generale	>^><AdZJ8/
genitore	B_9GDO7a?8
genova	CIFYA5=^EW
gent	WD?a^.+;6Q
gent ma	[?Daa56>B.
gentile	^A?k;N*=?@
gentile signora	>JHfF?;CIR
geom	4d0d1)Z486
georgia	QHGAeC^GA<
gepruft	<tDBE@/99>
gerant	AF<;b@57e7
gerard	SEW^FB]>A:
gerda	<=A7A7a>6g
gerhard	TFHBD:VB?a
gern	69=a>U(]6M
gerrit	EFH<GG_gB,
gesamt	<AC]O46AYY
geschaftsfuhrer	=?EB==6=ai
geschlecht	ABY?C;k9A0
geschlossen	9=;<@852Ym
gesellschaft	>eIEWI:F@D
gesprach	?EGDHa:XAH
gestion	7@Ac[=Y69>
get	LAJOS"=_1l
get free	IFKJGCDLHi
get in	QNNKJKKLHd
get the	YOHBL<BeS3
gethin	DHJEFB^[1U
gg	ACY==;8Aaa
ghs	_DBYaX<@81
gift	;DR[/M162o
gift aid	LMNIKEKIFh
gil	EJDaGa;GJE
gill	VEaVCG9A;T
gillian	HHNKCKJLk:
gilt	Z>^<^4d46+
ginevra	CKI_I_CHJ;
giorni	4?>G9Y_2<X
giorno	FFC?c:OBFL
giovedi	GJH;IN>CGh
girma	IILDFBD?Am
giro	RJIGEFBGHf
gisela	HMKLMfDHHG
giuditta	HJIfHX9@I;
giugno	EGD>d9RBFI
give	AEII7PaP@T
give permission	IJJFIM8oC2
give us	QKLFDFGHFg
given	LLeI2b:[D6
given name	<KoACR=O=2
given names	]FYXGB@GH<
given to	@EAYDNiH;C
gives	GNKMA<aaR<
giving	HKGjIJYR9.
glad	RGF]W.6QPP
glad to	BJIa[9<U5Q
glass	UEJJ<EMXYQ
glasses	CHCEFcO]?:
glaubiger	4ZD9W9jB:3
gli	CC;<bZY=B1
gloria	HYK:D>ZICc
gloucester	CYI=ATCF<g
gloves	UKLIH8EF@k
glucose	KLILKeHLJE
gm	GGGDEDAUCe
gmail com	JKMKJLGNLm
gmbh	"H'BK36?vb
gn	HTKHIGDGBi
gnr	16:m<6b71)
go	LJ?Ha4JU?_
go through	HKJEa<CA_B
go to	[ZF6T69L2f
goed	=B@a?:,f5K
goes	_<<C/9^JES
goes to	FKJBF8[ACh
gol	EGmGGA.EFD
gold	?AC3^GdB5N
gonzalo	??a>>=7a>Q
good	9=8OQ6/[Wl
good order	JKKLJEJLIj
good to	DJLBb=AF<]
goods	?LB>a=5CBz
goods 99	LJLKGILMHh
got	9CYZ='6;Tk
government	8Uv;>CF<HF
government of	9XuX92G466
govt	L4k>=22jG1
govt of	KFdKFEDEYG
gp	BHCFEi:ABT
gpa	DEaCEB<hA8
gr	;A_?:a3<AT
graag	5;<S<^1b2M
grace	B:@1UhGDQS
grade	78V87D&~I2
grado	?E=CGT:]@Y
graduate	HSKDIDAcY;
graduation	KKLJKJAdHE
graham	@LEV<?:DfM
graham tully	IKLDGIAHl7
grainne	DI>FHVY_B4
grand	>R<>:L<NDo
grandmother	IK?HGM8]E]
grandson	DI>?a9ODAf
grange	GIJfKB?YG<
granny	HKKCICIBFh
grant	5R>.OWiMP?
granted	GHHUEFjAAL
grantee	]JIcCF<JF>
grateful	IKM;IaD[GR
gravel	KLNCHHHHFj
great	Z?[2447IAp
green	=@BaI5EWNZ
greetings	MNNJKDHeJD
grey	@BD8>aFULZ
groet	O06d5FNG'X
groetjes	GHHBFB;a@_
gross	48<CJ<>K~.
gross 99	FCFJWGEIm1
gross 999	E@JH=CEJkI
gross earnings	HFMLCKIMgD
gross pay	E:HI8FDJr;
ground	BFHfD:>CAc
group	p>K2C[+E=S
groupe	?@D@?>:[<g
grove	VN=IA[OK;S
grown	KKMHKAEhD?
growth	FJKIlSDGB:
grund	48B6;5s6<H
grupo	eA;?J98WBP
grusse	laA@A6/?92
gruße	HO646QFQTW
grußen	TGQV>PCYP9
gs	JKFLJJLLLl
gsm	@CB@A<aM;U
gsm 9999	FGGEF>eS@D
gst	JTHJJIJKGv
gst 99	KRJPIPJKJg
gst 999	?JKKHHLLJj
gst 9d	MMLMLLNMMh
gst id	MMMNMMMNMd
gst no	JHHJHIKLKt
gst rm	LLLMLLMNMi
gst summary	LLLNLLMNMh
gstin	PALECFJMBu
guarantee	9<>)a2>4;}
guaranteed	QCHAS@>JTe
guarantor	1?BP]Q];+V
guard	FGFQE@/HnE
guardian	8P>4RaCm,8
guardianship	AKGEE4oXA5
guest	A=>37GI9Yt
guesthouse	ILKCFIJDBp
guests	JEH=<=SB;j
gulf	YVK:7W3;aF
gultig	_0R:G)P,F_
gultig bis	CEHFFBB<;k
guoqiang	FE;ECBlBU:
gute	bEKEF6:?]N
gutschrift	HKMLhLJMI=
gutters	CFIG;9?@8x
gwen	FLLEH;_[ES
gwendolyn	F@I;V;YQa?
gy	GIdHGGEJF>
gym	CGFB@CgD?P
ha	+0IaMI:Y*W
hab	AAdA=94[?M
habe	7j@?DUN45F
haben	<HKOKKT4MX
haben sie	Y;D>P5NU1]
haben wir	,1?^?Ra3c9
haber	VEFAaE5cD6
had	>CA@KwP9Y6
had to	IMNDKjDGX1
haddad	:<U5SRNbB8
haddadin	HKJCHBBdGT
hafenstr	EaJIHGHK_<
hafenstraße	6DEBC97=nT
hair	EF]BC9^D@X
hal	EKaGGCTIW<
hale	CEGaj>??Y*
half	0C;8>VS^[P
half of	CIJV9RQW^7
halifax	EGH@;C_E@a
hall	L2OND>4a6f
halloran	SDB;YYaZ5.
hamburg	a>D=O86<hA
hamish	dGEX8RYA82
hammer	KJNDGHGLIn
hand	_7O56OOWb>
handling	cGJ>Z>?G<R
handling site	JMNKLKLLGg
hands	OFHOF?A]Y;
handtekening	58X4a3.T2]
hang	;EB=Xn5=;K
hannah	CFO]V:8W;Y
hanneke	EGFCDB?BhC
hanneke oosterhuis	EGFCDB?BhC
hannelore	>CA<DRXa<E
hanno	GHF;G=PCGh
hanseatische	eFJEG>CE>Q
happened	IJJDI[5E^P
happens	R^NHK^CGG;
happy	>ATSST+LC^
happy to	FIJXQY:UOD
harbor	DOC^eGWB78
harbour	KUGRo>=I%H
harcourt	DIIaaC<V^*
hari	GGDHIo7:E9
harish	GFUY[HGJO8
harold	6XE=SU[C[0
harries	DGI@EAZS[:
harriet	IS?8?UMY:Z
harrogate	MOMdLEQLJ?
hartley	IKIPKJJEEd
hartnoll	ILJFHBgEHD
harvest	SKMLdKMNI<
has	=JBSCOAr>U
has applied	HJLDGFAjE?
has asked	H_L>HbXE=5
has completed	GIHDGB@s0>
has had	RJLEGdFD?T
has no	?e7X?S[J2,
has not	;EFY1R)4Sj
has paid	CEKR@UJ==f
has participated	KLMJJFHeIE
has the	EHIMCIB9=r
has to	EFIW^?A<QS
hasta	aHEdE9-4c3
hat	?O,B,-j^BL
hathersage	KKMHJJJHHg
haulage	WCI>[B;ELX
haus	:@BdD4OX6N
hausarzt	GKIJLgCHH?
hausverwaltung	:<<i?2d876
haut	GERDGHe?FM
have an	JMNJQNYHa8
have been	<FRf>VEU]1
have changed	dLM[JJHJF;
have had	HKL=HhACAU
have looked	LNNIIKLKFh
have now	QFHYV4e2]'
have read	FHF=@HjPT.
have received	[?A_CZ5?WC
have the	?SDYMVa2GI
have today	EJK@pH=G??
have your	M?F_<OY=a:
haven	UKM_^L?LL9
having	XMCPOLaU6?
hay	CDF@;a<AX[
hb	8=E22b8=2m
hb 9999	BGM?DGIIBr
hc	aD=EE:[@@P
hd	Z:L6@3#cIY
he	E>^4PpK[@9
he can	EGHAYMAb;L
he has	CHH@YaT=5S
he needs	LNMaHeEDG7
he was	MNNJKeGEX8
he would	HLKDIbXET6
head	QLYP:RO[]"
head of	SVdO7(VO^"
headache	KLKIKiFEE8
headteacher	KNNGKCEkF=
health	~13-'~76>%
health care	[MJGGaQDE<
health centre	;H=JIn=CAO
health department	HJaKJb7HGE
health fund	jJKHF=IIC=
health insurance	s>IHEC<E=8
health plan	oHII?LEHF5
healthcare	PD?EBj;KUB
hear	C;BKLP:WYV
hear it	JKMBITEVc8
hearing	I::I9fv,)3
hearing aids	FHGFEh]CA2
hearse	]HKA;C;GBb
hearse 999	]HKA;C;GBb
heart	?BD;?d3a:Y
heating	ADFiQP9B:W
heb	[GC6FA_5];
hebben	AEEXF?6V<_
hebe	HHKcJE_CD7
hector	Q=[X9GB:6f
hector villasenor	IGKa@IaJC:
heeft	R42"5D]a%a
heeft op	DGJAJG@ECm
heer	6;>h99UNU<
height	DD_^Ea4H?3
heights	AUFZ:T=f=7
heinrich	9=D<D=6@kN
held	1L?8v8@XSF
held 99	GGL6WHIKWb
held by	KJKcaKGLI7
held in	FJL2_JIT?[
helen	8R<2RAWiM<
hello	EDF.2N7S4u
help	=4D]Ea-AJd
help us	KLMGJHEKGi
hem	9J<[<6bbV"
hendrik	CJG8H8X8;h
hendrika	;BA5@:a85c
her	S86-AOkgP@
her at	LMMHFBEaa5
her to	JMMCH=C>Xe
here	=_<&aCERQY
here are	HLMMKEKLFd
here is	EIH>k>AA@O
hereby certified	KKKfKKLGK9
hereby certify	PE@SZUJ=a/
hereinafter	LKKpEHAHFA
hereinafter called	KKLjHJ=JHE
hermanos	BCaEDB<GEe
heron	=A>d<8UP[2
herr	HRMA+W1NJ^
herr kollege	EKKKKiBGEB
herve	BHIGDCBFFp
herzliche	:XHDC;8Y;^
het	@S@C,2:YBm
het niet	CaG;GC==@Z
heute	:>AaF[U65N
hg9	JNJdLVHKH=
hgt	GGkIGAGII;
hgt 99	KJdKKFJLLD
hh	VF96@W:??m
hi	E==6bP//?o
hier	BE?;B^Z6>S
hierbij	=BCaB;W2RK
hiermit	a-6.9(NRZU
hiermit kundige	a>BAD=49aQ
hierna	HIK^II8A_=
high	385K-kZUP@
high school	CB=?@7Pba7
high street	BDD;<SaC<a
highveld	pGK>^@@@7/
hij	?DF_EV5X:M
hija	h<38:MbR>-
hija 99	fE>FA=[DF7
hijo	_:R<98aZ;.
hildegard	?BG_FJ0=<d
hill	=K:KO&U8iP
hillcrest	[JK@GkC^?(
him	JAXIGQ#cQH
him to	GIbCG?;aR7
hindi	KKCLKEFhHA
hingga	DFlCF?CAD9
hinten	EHIDHAAECk
hip	QJKCDX=@;f
hire	DDF:T:cBVO
hirer	GJJ<[@iEA=
his	?<JBLtJQY1
his own	UKJFXU=Ac3
his wife	JNKXMdFHJ<
history	KE@AM_6X;]
hk	X7>VYK5=8X
hk 999	[8@Za88B:M
hkid	ILIKGhGHG>
hl	A@ID[F5HRd
hm	DnERBCSD:=
hm revenue	GpHFHFBG?9
ho	J<OM5H&6Nl
hoa	:?Ux9;377B
hodan	FG_FIh@C@4
hoeft	aHF>HG9aFO
hogar	:FFIBC@aD[
hohe	8_IBRBXE^3
hohenwald	?^kFE98<51
hoi	EH_^FA@;CP
hoja	aA9<78c;=S
hoja de	^C?>9<X>?W
hola	^9@<R879=Z
hold the	BFHGCI<SSa
holder	G1jCh8RB6C
holder of	YE96d>SUR.
holder signature	GJfLIECJJC
holdings	GGLEqEEJB7
holds	YGHPS84]GU
holger	BCKBJHkD@F
holiday	>;F57Z6>oC
holidays	EGKAI>X:Ya
hollis	GHI=A9S_C^
hollow	:;P8SVUV3R
holloway	GKS]X]BDA8
holm	dC6A;>88=a
holy	DHGAB96@@q
home	B:K<_aGXTG
home for	PKcJK[<DG7
home loan	KLLGdMKMGD
home loans	HGK=oDCBK8
homes	JIJaDBdBA>
hon	9?9IJCn/0]
hone	HLGMJIKJFe
honor	IMLGIo>DB9
hoon	bG@DA:VGYC
hope	TEE7;TKSaD
hope you	FLLEGAaaZ2
hora	:?79Xc];AA
horas	9>35;a_h4"
horizon	@EG@lC:@@9
horne	=IG;ag6?[0
hospice	BHHBB7YBa[
hospital	]:C50~N"H%
host	>B<9>9X=8n
hot	<EAf<a;@=K
hot water	FJFlI@EIG@
hotel	;7I2T/*9E}
hour	GED56W]OZM
hourly	FGICDH8Fo=
hourly rate	IKKEGI;Gi@
hours	G9>1.L5Dts
hours 99	FEKGBDAIiO
hours of	PNMJJHJIHd
hours worked	GFLJEJBLjC
house	I5L~()SFS=
household	T?.537gXE[
household income	JJNKELKdIB
housing	;<>aO>G;ZV
howard	HIMH>:jLI@
hp	@ECA>><@Ar
hr	I79+BH"1~[
hr 9999	DJJD>I<Dt=
hr manager	JLKICICHj<
hrs	D:83/H<2nf
hrs 99	EDIFD;EDkG
hrs 999	LKLKGFGNdG
hsn	MFNLLKMNJg
hsn qty	MFNLLKMNJg
ht	=G=@R^;@;a
ht 999	IGLKGIJHGi
ht total	JJLKHJKIHf
huanca	UCCChAUEB1
hub	GG;IUCaG?V
hubert	=BCDF?8C=o
hue	DKgYGGAHK5
hugo	X@B;;Y.0Gi
huisarts	EJFFJmBHA5
human	8AF783N8~:
human resources	;DH<<9:=~2
hundred	4I>Q_G'KU_
hundred fifty	IEJG7GH_F^
husband	U2UAR[Y*S6
husband 99	[KaJIB<IGD
husband and	]KKcIH>KE9
husband name	<EW@ZLFCd4
hutto	aKMGaILLG;
huur	BGDeHB88>U
huurder	BFEiCA6;8S
hwy	CJHJGGFJHm
hythe	MNOBLNEMJe
iain	HHJDCD[;g6
ib	DEiGECGIF@
iban	-<51}O*)GL
iban de99	;8B<dT9>HY
ibarra	AHaZgE+FD5
ibrahim	GKFFhCBGEH
ibu	TD0@?;d^9C
ic	AKDJHgEGDR
ich	G<%"*kN3Ib
ich mir	FJIDGh<@FL
id	RCR;YBLHYP
id 9999	<@EB3:_Gj=
id 99999	UOC?aS9EKM
id 999999999	T^9AEKRVBN
id card	cE=DY5c@?.
id number	Ua_FE>6HCS
identificacion	B^U><?b;@6
identification	dbW;60&L7S
identification authority	IGeFIFGHID
identification number	bdABA97V@T
identify	KLNKLNIOLd
identite	8@a9b>_7</
identity	=?~>K44N:2
identity card	AFtEB8B?BD
identity number	HIfLKI>JKC
idris	DFFIXH6:]Z
idrissi	I]944CX56[
ie	=Gl9;K29WA
iets	IIGEIY;DaQ
if found	eDaGB>?97H
if he	DIJ9SUTQ<Y
if it	]LGdCQ7Q<9
if not	XJDDC6kGAI
if paid	K;M_KLFLSS
if the	HTVQF0][DI
if this	MLf@P7?ETF
if your	FL[4PH@BYa
ig	KMeKMGDKLE
ignacio	aDDACB;CA_
ihn	-q:4;.=&_K
ihn gepruft	=uEEGC0;:0
ihnen	d"0)HK_9SF
ihr	NI&a]=PO2M
ihr konto	<:Ec>?Y=;E
ihre	T"W"=;PIKb
ihrem	a[Z.^@CB@<
ihren	M8a:WZ%Md"
ihrer	MYV.R)KUb+
ihres	54C>DXbaS8
ii	DSJD;/Oe]B
ii 99	GE@DDC>nB;
iii	:AWWAVAWV8
ik	P<8I;[_"OL
ik heb	]KF?ID9=aH
il	I%AIa]JNJB
il 99	*,V"TR^aG:
il sottoscritto	GDA;BYg<E7
ill	ZGH^@8YAa9
illegible	JJFGGBEGk:
illness	aDHJLQ<DSQ
ilse	6;<Z;[*c2H
im	M"bJ2BZ]DC
im auftrag	01i[?PRY*0
immatriculation	K>.@?@6<Zo
immediate	QMNdFMHMKA
immigration	7a}7;;*B8*
immobiliare	8?Bjb2P=A,
imogen	KDFFVP9UPS
imp	AFCDCL:@?n
importe	-_55aM,:5S
importo	_AA8=A6@>d
impot	;j=C=D88WK
impression	DKUE^]MFA;
improvement	GHICFGCRIf
impuesto	@o=D9;8AC?
imran	L]CbC;:aU6
imran qureshi	H^EYJ:?cH=
in	D<4VMSaTXS
in 99	1][,QC?0)l
in 9999	hIAgXM=208
in 99999	FSMFH?XGGd
in accordance	JJGeHVVFG<
in addition	QKNHYMRJ^:
in arrears	BGLT5E=GcX
in at	aH_@B=9e4?
in august	JNOHU^aJE;
in balance	FGJGoFBGF3
in by	BGH<>]6?6o
in case	SHPGJg<DS@
in cash	IJLCRJ=JJi
in charge	YD=SCQ^DW0
in civil	LJKKKKBdIE
in credit	JKMGBHHJHj
in data	LMKJMdDEJF
in de	:??R=6[/2d
in der	"R1KV4/s@I
in die	59;3R,VfW>
in dienst	BCB8B@9>s4
in equal	YMMJGFTJ^9
in favour	AEGf;7^C;I
in fede	GJHCBa<<E_
in four	LaN@HK[IW;
in full	e2@OM/a9QG
in good	FIFHGSHFEo
in her	lLNEFFIEP4
in his	TKJQEVOP:T
in ihrem	BAKKaKCJa9
in it	ILJe:Y>>WA
in january	VIIV=Q9_6N
in june	JKLEEGFGIg
in law	GLIBhHQGD<
in march	DHL8BST@@d
in my	DHE2TbP[7I
in new	PM^aHKKJH<
in on	KLMAFdEZ<F
in one	IJMGCOKKIh
in our	DHHMNLfR:L
in respect	IEIYFFB<Fh
in the	DJ=kSFLUM<
in these	LLOJLMXMb;
in touch	QNNKJKKLHd
in unserer	BJJHGe=D[9
in which	GNHI<DL^Ba
in your	p>BET=(-UW
inc	HFC@a8aCaN
incident	_JKIJ_SGF4
incl	_S>]:19A;i
included	aECa50X:WM
included 99	KMNLINKNLf
included in	]EJZ9AIDh:
including apt	LeLMJKLMLG
inclusive	JKIIPVGJHg
income	.~B0[/BEL5
income 99	=lC?@C=D8Y
income 999	GfHKAIFKV?
income and	GeIJFJDKWE
income from	LeHMTLENFG
income fund	HHMIjGILH8
income tax	:~K@G<7:>G
incoming	LMMaZJKMJ8
ind	EFMIHFFJIh
india	<BxS>6/7SB
indian	DWaDN;N_@;
indicated	PNCMMfDELE
individual	?e9;YUWOR'
industrial	D>G6[D^ANT
industry	PKFAEEOGIe
ine	7Cq=;71O83
ines	@A>g=QIYR4
infection	TKKJJfFHF<
infirmary	LNNKLdJLK?
inform	TGG<A@<i5]
inform you	UFF:?>5j2a
informant	GJ;HKUdGIE
information	OZLTQVGPT4
information from	KeMIDKOLBD
information you	HMLZE[aKB7
informe	CIAHGc9VEP
ing	26]S7DJV3[
ingreso	BF=EDc9aF>
ingrid	a@K6X7.SXO
ingrid solberg	FIcHbJ@C@<
ingrid solheim	JMHGJIHIJi
inh	AEGHAi?E@@
ini	?>9@AiH_?2
inigo	ZIHJGfBGH6
initial	S^GVJQ^E=4
initials	@RBVB<P;[P
injured	aJKGLC7LaG
injury	rFHFESBFB7
ink	GJcC_ENB?:
inkl	b>AA>78A9h
inland	BiB[CFAJB7
inland revenue	FaE]GIFKF7
inmobiliaria	CGHZ[E;IFS
inn	FaGD=BCE?k
innerhalb	(-;2JaOZMT
innerhalb eines	A=GFFC5c@X
innerhalb von	5>D>Qc0;WQ
ins	NJE>8idBV"
inside	JLHdSYDGG?
inspected	JKKeKJEJJA
inspection	R@Ut:0M:2;
inspector	;?7h?/K;Ka
inspektion	HJLKJCJMEh
inst	IiMHKLJLF>
installation	=>aO;:894s
installed	KMHGLHGLLh
installment	YZMDaKGKH7
instalment	F9HTkD7aY)
instalment 99	HEMHaMIaG2
instalments	;TELZDZD7K
instalments 99	F^M5ZMHMEO
instalments of	DaIa?HbIF-
instead	XPJ]R=R@;G
institute	:W86;JKmV%
institute of	IaJCFCWaA5
institution	aNBFb:ZBB5
instruction	RIHCbC@g+8
instructions	If@Y<]DDU.
instructor	06E0/(DWd^
insurance	~L229ZH:;"
insurance 999	V>JH^HFG];
insurance certificate	eLKLNLGLJA
insurance co	jJLKIIGMJA
insurance company	uBDA7<MH9G
insurance is	fLLKJFFMHA
insurance number	BkFGCFBHIG
insurance policy	hKKIJIHLJ@
insurance premium	eFJKJKFMIE
insurance renewal	dKNKJLKMKA
insured	~6?15<1<(C
insurer	rNB=@;^?<4
int	KQRSI2WKMJ
intake	IKJDJZAdD?
interest	?d@X~8N:+"
interest 99	CEIClF@FAK
interest 999	NUJ@aE^D;0
interest rate	CCGajEDHD4
interiors	LLOFHLIMIh
internal	HhJGGJNJW?
internal revenue	IjJKJKHMJC
international	SHKBJg>PAL
interview	BFa:>AHVj.
into	_JHLX]H@7M
into our	KKNHJKEFEf
into the	IWK[CfFBD5
inv	DSFFhTCICL
investigation	UJ?GPHgJF@
investment	<CFElG^H3A
investments	YGIAoA?E82
invitation	KMeIKJBEFD
invited	GI^WF_>SE:
invoice	BGFC=A@G?~
invoice 99	GJMGD=EGEt
invoice 999	FFJ?>2CHB~
invoice 9999	>:E;?7<C7~
invoice 99999	LMMMJJLNLf
invoice 9999999	KLNMKMNNMd
invoice and	KLMJL^<HLW
invoice date	[:GT4ZBH;]
invoice no	V<EP<RCI=f
invoice number	BBHD;UHIFt
invoice to	LLLJIKKMKe
invoices	FHH?:F[EAc
ioana	JLLGHI=KdJ
ip	EVCICjAIDN
ira	DWKFN:hJE9
iris	<DAF@h9F?N
irmgard	<aCBB6X@;Z
iron	;ACITK_X2K
ironbridge	DDF:_@aANF
irs	IhKKIKHLJC
irs gov	LeNMLMJMMG
is 99	=VC=R;3OWd
is 999	^^DD.7ZOMC
is above	KLMaG=BeJ6
is an	]>J9TP]9@G
is at	aJJUF?<XBW
is attached	ELK>g>XA8K
is authorized	KKJFIKMEdB
is back	GNMILkCIF<
is bonafide	KKJKEG@dZA
is certified	HKD@DBmCHC
is charged	UACV5=:E5i
is covered	_HQ>^?<D;T
is due	YKBN0B2d-a
is enclosed	TGa5?;^HPC
is for	TYH]>9XBLF
is free	GLTCI[>EBd
is given	IKKYJ@:aYE
is held	GIKE^JBH;b
is hereby	DEGkDDK]@.
is issued	=DCUa<FXVI
is made	HHHmBDaDK0
is my	GXDC_@aXB6
is needed	EKL?Hh?QAJ
is no	AYRMRaMH8;
is on	RHI8>2XY:a
is ordered	LLLEKIgHIA
is paid	DNK=P?f=WA
is personal	DI?HFH[A:b
is ready	KOOKLfJKK@
is received	JKLcXJKLJ:
is reported	LLLFSHUJa;
is responsible	GEHGYDgED<
is run	JLKKK>HJUd
is statement	KJMa<HF^I?
is the	VI=QQE^;MI
is true	WI<>G>gACR
is unfit	BKJKLlFE?@
is valid	LFd>_7a??8
is written	LNNJLeEIFD
is wrong	Y>I7A:4ATk
is your	KQ[?V>O;A[
isl	><K=A8hB9I
isla	[IFVaA=EV3
islam	ABkRO;&@]7
islands	FHE@FATHCl
issue	Hax[9&PB+;
issue 99	Y]]c>5Y86*
issue 9999	DE4GKBiBIY
issue date	FXsRD1<;/J
issued	>=Sa<?aO1U
issued 99	J=<^:X:MDc
issued at	CH@CaBb<PQ
issued by	??s8Q6(O9a
issued on	XHEUFZLUH;
issued to	=M=a==a4>a
issuer	GJEJHgAHJH
issuing	E@rGG;BCW;
issuing authority	IJeKKBMIIF
ist	j"8QG"TdC1
istituto	@F<8=-0q=P
it back	CHIMi7a=8D
it before	GJGQFBd?9Y
it for	FLJ@HZ9ACj
it is	R<U_AZeGC'
it on	VIIT:P8=Ob
it out	RGL;GFFECk
it safe	DIHeEaDJK:
it that	NNNZK^LIK:
it to	LQ^<:Xb9S3
it was	;DEOVHO5/j
it with	ZJEAcP:C=G
it would	FIMdE9W;XF
italiana	=>h=C/*k;2
item	MGEAODOEBy
items	INFWV::FX]
its	MNHGfMLBHS
its officers	NNNMdMNJH?
iv	?AUCE3^RUU
iva	*/.,(XB2.|
iva 99	?>@E=8<F?x
ivo	GEFGAW6HGa
iyer	EIVCYV@E_:
izquierda	aF?aFY;BG3
ja	a.6e4j3()<
ja nein	BDKmHN3@C7
jaar	c=<6=8[7^?
jacinta	^GFDBSOYB5
jacinto	C?=:??d[<L
jackson	WYR]F[=GE5
jacqueline	EFFED8EBAm
jahr	cAEBA[:=]+
jahre	=DFAB;8Zn-
jalan	JKIJMLLMJv
jama	d>T@T85;8@
jamal	JLLYJE@Fh7
jan	%+W8QDWGZO
jan 99	<=K46QF]2b
jan 9999	7?O=[?O7T]
jane	DAS@^<KC;_
jane doe	WIKMeFALGC
janine	HHLIE^BF:c
jansen	aJJR@?a^@-
januar	TY:L9cA-*P
januar 9999	YZ@O=3F51Y
januari	@aB2CU3:aC
januari 9999	EcH;FC;Ac4
january	>S-aa>QWV4
january 99	867R:Tk]J8
january 9999	HZ3bW<7W[/
janvier	1=<p96PMR8
janvier 9999	>FAeB=I7ZJ
jasmine	PG<E?SYPAc
je	F%4M"NnPV:
je soussigne	>C?:AVXM]I
je soussignee	GJH^ID7a;F
je vous	;CC5B]ZO[.
jean	_0N@;2Y:%e
jean baptiste	_EC<NCb;?A
jean moulin	>BE?EDYB=h
jerome	_=AYMHL><K
jerzy	KMN?CDEHEm
jetzt	EEJBfB?DAT
jl	F1^5&U?G,i
jln	LLJMLLMMLe
jm	[AIC?E^H9V
joan	BGHR<NQ?=d
joanna	EFQ[@B<CD[
joaquin	J:3a^ZJ568
job	87<WC"L4m^
job sheet	ILLEIBFIGi
job title	GFLJGKELgE
jodie	[GbC@A@?Y1
joe	OMMFFCDDFh
johanna	191d8/ca+'
john	J;9Jah;=FR
john doe	RCBBda?G@B
johor	IKIMIHLMKn
johor bahru	JLJNJJNNLf
join	EHI=Ha^cJ#
join the	HLMDR^HcE.
joined	LF>@:NRSbH
joining	ZACC?_6Kb@
joint	BNCPiNLDIA
jonas	KJDFJYaAF9
jones	aJKGaAEID9
joost	>D@BHlE=BE
jordan	NBeHA8:@<h
joseph	Nb8SF2LJVJ
jour	=^A[Db666F
jours	48S69a,.6i
joy	JMNFLcIGY;
joyce	DJb;DJDA]I
juan	?ah<:B;@=1
judge	CGE6@:~?8,
judgment	JHI@HHoID;
juice	GFG=?8>X?j
juin	5:F1W6aK]<
juin 9999	?B@<]AaXT)
jul	KHaP7Q94UP
jul 9999	OLHU;VD6XQ
juli	'S3&2(]iQD
juli 9999	1[:095]^NC
julian	UEF<>cTECI
jullie	EEF>C@9]>c
july	GK@[3RLPNR
july 99	;8>S5JXEeA
july 9999	6SGbAEOM;W
jun	WB<F4VGM[W
jun 9999	WILOAL4AdE
june	O<:GF@EJnW
june 99	=TCCaZ.>i?
june 9999	S5@D:2LPkY
juni	7@C8A=*aQa
juni 9999	<CG=BC6fTN
junio	><87<>Xb<R
junio de	?>87=?Xc=L
junior	FKDIGK8aVS
juniper	CFFQCO>C?e
jusqu	^CaGE9;=DP
jusqu au	^CaGE9;=DP
just	cHI6>Z=>8]
kaart	BCA;EP3f?J
kabupaten	BCfEC=QAC;
kaduna	HGFD>BaV^3
kaito	@H@BD><Qg<
kaka	dKMLHFLMIJ
kamau	>[HAB8?UKa
kan	WBd3=8WU65
kann	:WD;O8L][D
kann innerhalb	A=GFFC5c@X
kannan	IKVJeFJKD=
kapadia	UKNIJVaNI<
kare	?=C@EBiF9>
karen	FGa=?GJA?e
kariuki	EIHGJ;TGId
karte	8=AAY7Z<6d
kartenzahlung	FGJGmFGJE5
kartu	FG0GF?jCFN
kassel	=;EFFCS<n5
kat	IJIIJB@HGi
kaution	=AG@ECj?>N
kavanagh	HHFIF;AEaY
kavita	REHIISDIHd
kay	aKMGaILLG;
kay bowers	aKMGaILLG;
kc	>2N><=2A6l
kd	M@VE?U:F?a
keep	XVB@j^W*)A
keep all	MMOLKJJHHd
keep for	KeLLGKHLKB
keep in	GJJMIgBEFJ
keep it	JFC]aOXA=4
keep the	AGIIaRj;76
keep this	^ZNEKVO2-M
keeper	HEB5@SP@>j
keeps	EDFY><mX:(
keeps the	HJJ<AAoY>/
keine	Y7>7V_*3/_
keith	?JK@?ATEdP
kel	JKcKJH:IKN
kenanga	REBD@<;XYY
kenji	BFDUEDYY5Y
kenmerk	>BBX_<9UW:
kennen	DGE=HG<[Fa
kenneth	<FJBB]>EaP
kennzeichen	[FHBD@<CAc
kent	GHHv?@F>>7
kentucky	PLJJHHDKJe
kenya	FgRYGCFEE9
kepala	C@/CA8haA5
kerbrat	6A96@[_69a
kerkpad	;B?p@A09V1
kerry	FIIFdABGBP
kes	L[FA=G_aN1
kes 99	EBJD?JaaP7
kes 999	P^IDAIaKA<
kessler	CaI]@@@E9N
kestrel	JAA8T;37aa
kevin	SCFNMI>B;e
key	==:T1?P?Ng
keys	ABEe<8c>7G
keystone	Z@Ie]<HJ@5
kg	*IF-%m"96|
kg 99	<C>A5T?I>k
khalid	AAaYXS>M<;
khatib	ED[EEC1EWc
khumalo	_IICQC;aB:
kiln	A?@=8CfBcF
kimberly	;EIDYFCI^W
kin	>EF@=bV=;U
kind	NS<IKIHPUJ
kind regards	5VEXYK.ITK
kinder	69<:Be-7YQ
kinderen	EGB?F]a<Y7
kindergarten	HKaEES;ZF8
kindes	BBFEHK4nC/
kinga	bBG^?<5<=L
kingdom	HIdGHGCGHR
kingston	PSEIFFfI@?
kirk	E@J7H=EDSo
kisumu	ADER;Va=a8
kit	TD]AS4cX8/
kita	96@@@3*o;S
kitchen	LE=VDMT0LZ
kkk	99q@=95?;7
kl	FIEHEHHHIt
klasse	7>>4AW#x6.
kleine	CEHHG@C7Bp
klinik	DJEJIlAFB=
km	.22.1Q6*+~
km 99	EKKGFCDJDp
km 999	HIJCHH;DHo
knee	MJKBChFEEJ
know	IBCDYMO>Fd
know more	JLL[B=BYa3
knowledge	OLFBPTeR?<
known	@DWQBWeR::
known to	HKKEHPdKIL
knows	EKJBDH[Be@
kofi	T?Dh560;6[
koh	PHK^EaEMH<
kollege	EKKKKiBGEB
kollegen	EGJHKV;@aX
kollegialen	JMMLMdFIIE
kollegialen grußen	JMMLMdFIIE
kommen	=<DA_Aa@7S
kommune	_2/a/-_Y,%
komt	HKHCI[:ABa
konnen	%18.UfY,HW
konnen sie	4;@:Zc*6SY
konto	f^;VQ)S+"9
kontoauszug	GHJHkGHJF4
kontostand	GHJHkGHJF4
kopi	9:@>A>hD6N
kopie	@CBCDXj>?2
korbinian	BHIEFA@EdT
kosten	6>BfA/K;8a
kostentrager	BF@CG_.>?d
kota	CAVADbS5C8
kowalczuk	JJJhECFDFF
kowalczyk	:W>=UT8DYK
kowalska	IJfJHGHGJ?
kramer	_X@@C[;a:-
krankenkasse	v.<;9bY1M"
kromme	>@AC?=6F<u
kropp	IKLLHIKMKj
kruger	BBH;kT?CV2
ks	:TS9R42N6e
kuala	HJGIJTHIFo
kuala lumpur	JKKLKVLKHe
kulkarni	EDXMSYDa@4
kumasi	IHIYaX<SD7
kunde	@BE?8=>?>u
kunden	GFKGJC;Aaa
kundennummer	5>CBY?<A0s
kundenservice	aCJFDB?C8]
kundige	a>BAD=49aQ
kundige ich	a>BAD=49aQ
kundigung	a5;M90P-g9
kunnen	EHH?GG;]?a
kunt	DcHBGVD<CI
kurs	?DD@Y44q91
kuwait	BIXGJ]YJI<
kvk	@BEEE;CCCs
kw	C?Ia?8>D>b
kw 99	MMOLHMNMJf
kwame	aLRBF@U[=:
kwame asante	aLRBF@U[=:
kwh	46>L+;;@3~
kwh 99	IKLKEJKKKk
kwh 999	HILDBJKLGp
kwh 9999	KLMKHKLMKd
l9	"#"MOeID_G
l9 99	5:110p=SPK
l9 9999	HMLJLfKIF>
l9 9o	FIF?F;3>c^
l9 o9	;=91MUT9Pa
l99	7:>I3Ya;1[
l999	AB=;YKf9;I
l9o9	EJKFD?DJFj
l9th	GaK>aCaE>1
la	=@9TESZMKD
la directrice	GA?@GA9p=8
la empresa	EHG=GCL>m2
la otorgante	EEACAEm?B<
la presente	:@aL?1e)a*
la propiedad	FA>fDF4FFU
la renta	Da?YC>4AEV
la sig	HKFVJU;^G<
la somme	FHH<HIXEDf
la sua	aGHd@?8BG5
laat	DaG>GC^;?D
laatste	<A>VDa2:aH
lab	YCC[?g:EJ5
labor	OILHFEGLJj
laboratory	?DD=>l7><S
labour	CAe<BH@G8d
labrador	aEGFB;h>>1
labs	CIFE>hDIUG
lac	AA>DQP?FdL
lacaze	EGCCIF<=fS
lacerda	LNFgJaDCJ9
lachlan	>@ER<F4A:r
lacombe	EFDE_GQa=9
lady	YH<YBaHEAF
lahir	<:_=:0[^:/
lakeshore	^BEG<VLG:X
lakeshore auto	CIMKCFGMDj
lakeside	GKFaF[>_>3
lakshmi	HZCZ9O9NYL
lamp	LGG9<RGALl
lan	>Da@;iO?=F
lancaster	V^KE]BHJ9?
land	0k<w@7E5/=
land registry	JJIhGJ8IIQ
landlord	,/:{"2"M(g
landlord and	MMNfKNBKLC
lane	<_>LNK]K1R
lang	GJEGL[5>Fe
langs	;BBfC:(2YU
language	DGEGH:NjO=
languages	MMMIHC:aXX
lantana	GKKJECLJHh
lantern	XLLIHYGEa;
lap	CFb^D@>DD:
larch	JKLdIQIIFF
large	FHJHS8O?Bk
larkspur	7I>_7S-=X]
las	<1/QB@XM^M
las cruces	@KJ@DEB[De
lasarte	BIB;D]P_C5
last	KNH>LI;Ae]
last day	ACD;a=6DlB
last name	HYROA_7B;S
last week	THH;WJ:R_K
last will	LMMFIIiJHD
late	Y7@[d1RAY=
late 99	LNMGDFfKI=
late charge	AGIInE=LE>
late fee	CBFlVCUF@8
laten	EJH=IDaa<B
later	AIGQ5YDK:i
later than	EIMD=JTKDh
latex	KJKLNgHLK?
laura	TLLIGHhLK7
lavoir	?BT@CB<V;f
lavoro	E<[@C;7D^V
law	aAB9TEmJR2
lawful	KLJGIJnFIB
lay	FEFD>?VJEj
lb	@ELJ?SM;@c
lb 99	IKTJI=IIKd
lcsw	JMHJLh=IIF
ld	dVUB?N>DM?
lda	CA6E?>8DAv
le	O@9ZED?>S_
le 99	TQER"X=aMB
le 9er	IKEFKIb6a>
le chef	AaUCED;V^/
le juin	>C@<<>JVbN
le proprietaire	FHAIIIFGGj
lead	;?Bb9N30[^
leaf	KH@FFD?LIj
learn	dHK;R?;@NX
learn of	hLN@XJDK>9
learned	MNOHLFGFi;
lease	HBEz;DFA>7
lease agreement	LLMfJM:LKQ
lease of	IJKdGLEKHL
leave	?8FN+H>a{8
leave certificate	ILLLJdJIHJ
leave from	FIIDE^ADe8
leave the	UIIX?6cU8D
leaves	BHF?A8/RnR
leaving	<VNa<.CWd<
led	CaCB@??GBf
leeds	CGHYd?DD?I
leeds ls9	GKJ]eAFGD7
leer	;DE:A8aC[X
left	J93>*nRH]P
left ear	HLKGIeXGE8
left eye	KMMLLhFIH:
left over	GIL>?;BICw
left the	FJK9EPXgQ2
legal	B7HKaDaPCJ
legal representative	HGHIRKeMBA
legally	KNNKLDgMLG
lei	aGIQB>[AF7
leider	=AHaB<65V]
leila	FEQDHA6]SV
leipzig	EEKJIBA=?m
leistung	:BF@FX8@:e
leistungen	37=4Pj%a6A
leistungsabrechnung	pAIFA:=E>3
lemon	HHH=]=?B<b
len	JJM7HF?BEo
lena	=Ea@B95:4h
lend	GJcB^9HU<9
lender	OBGga>UCE*
lending	MFJThDBG9C
length	F?D=?KL=iQ
leonard	VHIkCFOFA2
les	"R"F8SYg"T
less	_A>BDKP23m
lessons	AAS5:24m9V
lessor	CACf@HWID;
let	CN=^BD]V4L
let to	KLM@IFDlA=
let us	MCDA9Xf2GP
lets	IIMfA>EHHR
letter	LLVaSPDTU/
letter about	ILMdEEGJCQ
letter and	DJMB<HVBRf
letter from	]IaaB>W?=*
letter is	DEaBTZ;BUN
letter of	OEFX4SN[Y8
letter with	TJbDaG<B@8
letters	QRR7@:R[NM
letting	KLM^JXDWI9
lettings	;=>d;;-Q-d
letto	>EE^A7[9DL
lettre	CFHYDAa8a4
letzten	@EJEEB?BfT
leur	CGFHfGGFFF
lev	FGEIDeAI]<
level	>a:A4^Gq#C
level 99	KdNHKLbKH7
lf	1RcFW3d.D@
lf you	FGFYZ:VABM
lhnen	>@GAF43==r
lhre	=>G^D739;f
lhren	:cFaGB1A<D
li	;=^Q7BN7KV
liability	dPHGKTcFG/
liability company	JMKKIMdMEG
liable	CHFaAC>G@d
liable for	CIFYBC<H@n
liam	n=HA;36:3N
library	@EB=:49M9z
libro	GBZaEFSEI4
lic	I1D@4DRYSa
lic 999999	KLKJLLGNLe
lic octavio	FDBBAFo=D:
licence	3L["R%N@r>
licence number	OEAEDLFJHi
license	<6iM56]7WM
license plate	OIHFJGdLIG
licensee	E?KIFC>El6
licensing	=>M=?@9>^g
lid	=>fX@0397Y
liebe	STA:8V-XPL
liebe frau	YYGA=Z8:V>
liegt	)/a_>X9#RN
liegt bei	:@IAF9V4]]
lien	:B@QY[3:>Z
lienholder	UIJIHLDKLd
lieu de	IKhIJDQGJB
lieve	=DDCGa4@=]
life	~46/J6/KOG
life assurance	qHEGAE@H?=
life assured	pGIF=HDJB=
life insurance	lFJGTGHLE:
lifetime	YcEKLLJML9
lift	DEFjT@7Y0G
lifts	KMNgHIaHG3
light	I=Ba_Q35/Z
lighter	LOOKMfJKK;
like	JK9H;a=NdG
like to	@SAXMaO%h3
like you	GMLFEDBHeQ
liked	KMMIIEFEn6
likely	CGHWGZ>Fj7
lilas	D^BA?E:?Bb
lim	W:TD@Ma3YC
lim boon	THGDCeaD=:
lim siew	eKJIHWGK>:
lima	?B;^]=9B?X
limit	dCE=dN?C;H
limited liability	JMKKIMdMEG
limits	lIYIOIDLI:
lin	CNV]TM5P=K
lincoln	GJKhWG?EB:
lindenallee	>]B]CP<B7O
lindgren	HK>AF@]FFl
lindqvist	<;??VRJM4h
lindsay	=GI@=B;EfY
line	ABWDTCLP0^
linen	KKLJHKFLFi
ling	X:2P3^-=X[
links	/59]:U"-*r
lion city	aIF^DHHLA<
lionel	FIKB>AOA@l
lisbon	IEL@FFIDJj
liselotte	[8A@=71:dU
list	>@BT:SBFDi
lista	FFFDHa8?Fa
listed	YIKKfRBKG=
listed above	LLLPhKCLJ:
little	C?>3SLIfQI
little acorns	=B@;AIR_ZG
liu	KKAGGHQCHh
live	;D9UYI_1DS
live birth	KJDILHhFKA
live in	DOKZWF:CQQ
lived	GKMH?FkE;H
liver	JKJKLeFIFA
lives	=GC:=Fb8Lf
living	VBCf:^C5T7
lk	<@;=@e5X@J
lk 99	<@;=@e5X@J
ll	PXG],E3K"a
llc	6NQGSF_?KQ
llewellyn	GHUVAB?Y:X
llp	>AI6:BmCZJ
lmv	JbYKLJGKL9
ln	hLRQNK[6'(
lnspector	CF_<D<6B_Y
lnsurance	b5V;4Q2AZD
lnsured	mEGFAB@HA9
lnterest	DVIIjCAKE7
lnvoice	:@F;^<?E<c
lo	6:XI5IU1[Q
load	CBCC;C?F>v
loan	84EF~)1NG*
loan 999	C>DA]ACfb(
loan agreement	IKM>mL?KG8
loan amount	HIL]aJFKE:
loan no	OIKJiFHMG:
loan number	MFIFfHHLV:
loan of	<CH:TEXB4e
loans	8;C+~937?G
loc	QJT_JPCGJ<
local	LHWNLAR9_H
local government	BIIBEE_Cd8
locataire	^;;U:>N<7[
location	FQ9[3@]:NY
location 999	EG@G@G?MWd
locazione	@IGaB;d@F;
lodged	C]OaBF]HA1
lodgement	HIIhFKILI=
lodging	LE^>GC9@a7
logement	:>CmB=3::V
logrono	SCB<d@S?]+
lohn	AaHFbAADY3
lohnsteuer	=cF>D<:Ci,
lohnsteuer 999	=cF>D<:Ci,
lomond	HJH^IH_JH9
london	;;RXC:d@=W
long	8C@J@Y8^,f
long as	HLM>BZDD>f
longer	PRI>@W??<l
loo	IHJHGCFJWe
look	S>>]<ISN=S
look after	@JI<CU_aU1
look at	AHIhCQG;;I
look forward	BJKOU>?BDf
looked	;FeO7l/IS4
looked after	ILMRGV@Vc4
looked at	CK_QA^=?9S
lookout	GGGRIZ;AD_
lop	JJLF_JIIa7
loredana	j??3=T6ZA2
lorenzo	DEh:B9R?CM
lorna	>JIRD7aTYC
lorraine	FGHFgYA[?1
los	?"ELWAFTL]
loss	zH391eH63:
loss of	bGILCk=HE3
lost	X<Z*17^(Jh
lot	>GBaJQ>9Di
lot 99	??MbS9O9;S
lot description	LJNEHJGLJk
lote	=B^]<U9@?C
lotus	7?06FAb=3h
lourdes	CHHYT1<kAC
love	GJIZF9:?Bp
love from	JMMIKDIDIh
lovely	HILEHG?PBg
lower	<F>@VRBOIb
loyer	8@Ar=;08:O
lr	EF<GID]Fc;
ls	^OO[ZA7=B5
lst	LaN]JLJLG9
lt	I:<88<c=0l
ltd	EY>I]/B1nL
lu	DTcHTBBHE9
luc	@NaECH<F>g
luca	CDA:E<8@?p
lucia	QW&IJbE5(T
lucinda	BGL>ZWZB9P
lucy	KMLYLGBeI;
ludwig	h9:79P-2,J
lugar	45y3P4D7;)
lugar de	@=q>@?O@D7
luggage	IHJGH@DGDh
lumiere	EJXHIICDDf
lumiere du	FKLIJJFEEh
lumpur	JKKLKUKKHd
luna	DH>EE?d?Ea
lunch	@?C;7]P^QE
lund	LDF;;XYa;N
lundi	?DEZDa66@[
lundi au	FHIJIJGIHl
lunes	=;E<8?S:>i
lungs	ILK>Ih?@EQ
luogo	C>dEGVTA>7
lutheran	LMMJIFFEDg
luz	>JGa?S:FCd
lycee	BFDDH[]X<7
lyon	aaA=BDPR;D
m9	//)|0.",-W
m9nth	GGF^=<CH^J
ma	K9^RWc<?.9
ma sig	^HGb@?<AG8
maand	[DDdDA/8Z;
maart	aDA<E<;[_0
maart 9999	HHH?HF?]a:
macaskill	DLM@]HgKC7
machine	P>j0K1J82[
machines	FIL;DH^HE_
madam	Q3RROFQEKQ
madame	a43^2TRa";
made	IN>b?Ya>5M
made for	KWMJKdGFKC
made on	KLMZEJ[IU:
made to	PPJAHFgIDQ
madre	<<P3=LgP>N
madrid	ABhB<C;BCG
maelys	a@@;FD^U1D
mag	6?e3;6^98L
maggio	HGAAE<VFFe
magistrate	LKJFMKeJIG
magnolia	@CBaf9MDW>
maharashtra	?Zh=G=??@K
mai	>ODN+CiSL<
mai 9999	JU2E4)tHU'
maiden	DESBG8j@AL
mail	8AGUWab6W0
mail handling	JMNKLKLLGg
mailed	ZXH=SB_YC7
main	FCl2NC1EG^
main st	BC<CPRKG=f
main street	7Fk>G=KDZB
maintenance	<UEi4=eb;"
maison	AF?>D^L/S]
maitre	=FAYF@m5:3
make	R:>V5K]?Fg
make and	NEEDHG>FIk
make it	GLKB?YGE>g
make model	iC=TCBTFAK
make toyota	DC?GJJ>KIn
maken	@PF@FB;<>t
maker	EDDBYH>IDd
male	=Ce6=Ka?OJ
malia	WDE8H;9Aj@
malvern	IML@KgEJIF
mama	:@;8hi.98:
mamani	J5+Ue0a89H
mamani quispe	AD?_hA=EF1
man	>D?VTZO99V
manage	ZIJ[N:YDAM
managed	KLKdKXDHF?
managed by	KLKdKXDHF?
management	><TnNPFN2@
manager	&A0Di20;za
manager human	LNNLHIIGeE
managing	<@E_ICT@YG
managing agent	KIJfJMGKK=
managing director	IMMFGI^I[<
mannlich	FH]GHD_@F;
manoel	KLMJJFHeIE
manoel cortes	KLMJJFHeIE
manufacturer	OE<DHe<ADa
many	KJK;?XQC?e
map	IKFjIG<HHL
maple	KZHGE6V:3b
mar	QJi-X:2K-U
mar 99	;@T6C:8X<j
mar 9999	_aG?LR;J9G
mar mar	JK_ISIIJI<
marburg	;DCDFa4>>a
marca	B=49<3Z;>q
march	PR6(OAW;^h
march 99	_UAAH7HT]D
march 9999	TX69SAg=[?
marche	aDC=GY:=AS
marchetti	93.K1qU0a+
marcia	CDE9bQVA?M
marco	>@8?;5f?;e
marcus	82lOIJ2:[G
marek	5<5<<0K^cS
margaret	C?>@V4E<[d
marguerite	B87X[/SO0Y
maria	0UZ7_I<+/c
maria fernanda	BICCgH9GEQ
marina	UB<QD8g=BH
marine	ZL>74K1k3P
marine insurance	dKNJLKHKJ>
marisol	>RGg==aCN=
marital	TTRPAdECM5
marital status	TUUQBaIEO8
maritime	ELM@HFeEFK
mark	]D@SI9BaHG
mark of	fLJKLJCIIB
market	G?=DvKM8FG
market value	JLMJdHLNI?
marks	DFF>B;9o@P
markt	WGCC]L^BC5
markt 99999	XICFHN_DE;
marktplatz	0a@<c:+=]=
marktplatz 99999	9dDEYD2E<J
marloes	FHIFIY<BEd
marlon	JKI[F?cD:H
marques	>FEE[A=FDf
marriage	M;Q(00o*]P
marriage 99	JK?FLHjGHA
marriage certificate	RIGAEIaBa8
marriage of	MMFLMJfIIH
marriages	ACU6A;e6a2
married	PaURN1a;8I
mars	8A;U>eaK8A
mars 9999	=C;6Cf_M;A
marsh	^A@O50Y:3g
mart	IJHISDHKHf
martin	?6WF0EK+=t
martina	?@=DF=RC=k
mary	O@:65RQB7g
marz	f1;a8)I1a@
marz 9999	j8?N=1S<QC
marzo	M5-KK*a)N]
marzo de	X=6;V>Z:>U
mas	KMKGIIgHJ>
maschinell	SZ>?@8T9NS
maschinell erstellt	SZ>?@8T9NS
mask	KLdKKBDFIJ
master	879--a[i%a
master of	GCHD<Faa@=
mat	<Oa;=7WV6R
mateo	SEACCq:T@/
materials	FLNJJJVMJd
math	HIAJH?@mE@
math 999	IIBKIGCgGD
mathematics	DFADE8=nU=
matter	BGGY;@q@@A
matters	FJKLE<{FA7
matters of	KMNEIIgJLF
matthias	@<A<@@[@Qc
maureen	GG=@I?@E?s
max	b?L>YV6U7@
max 99	dLNLJKHLJA
max mustermann	aILJeIDKE8
may	L;JHcK[KKL
may 99	8OS[J7Y9KR
may 999	LLMGFH?HFi
may 9999	@7GAcFOZ_A
may 9o99	GIL^DW<CUN
may appeal	]NHaAB>G]5
may as	KNOEIKGGBi
may assign	MNNLbMMNM<
may be	FIWGYNfA;F
may change	AHL@>9fF<a
may come	KMMHK_^FF;
may concern	@D@8NNUUaC
may jun	KNCLIJKKMd
may pay	CYH>YU7DB[
may use	LMNa]IGML:
mayo	5[8b0TR17K
mayo de	FHF[D@a9DM
mayor	2;XLPNa0S2
mayor 99	FKJFH^aHI7
mayor de	FKIY]FOHG;
mayores	]FDD@BRaC6
mb	MLILKLFNLf
mbbs	HLKHGgEFCA
md	<:KF<~-KN.
me about	GKMB^@QX[6
me before	aJJc@QR<P*
me for	ILH?H=faA9
me on	PJHU:<c=7W
me this	JLKHWRSKa:
me to	aIJOAY>@b5
meant	ZG^BDEPFS:
measles	FI;JEs7<B:
med	<,/(,|aI5/
medecin	dA<ECT4a<3
media	MHKBBHZJFe
medical	d6U,/|9PU"
medical center	<EDIDmFKG;
medical centre	FJJHEkFDCI
medical certificate	@KHHIs7==;
medical payments	iMNLLMKNME
medical record	JKEMMeKMM@
medicals	FKJIJiBHF<
medicare	kP2<5c.SQ%
medication	HKKEIlaDB3
medicine	CDE=BlBQCH
medicines	BCHHFoDCE>
medico	W6I47~"(3"
medico dr	EJHHIdGDHB
medikation	HLJJKhBFHC
medlcal	^KJECgCC=8
mee	6<bF=HSf3+
meena	KKDXSHcAE<
meet	>Ja77WHUOR
meeting	3RDVH%I>eW
meeting of	BKF8EC<?Qp
meeting on	KMNaKEFIb7
meets	]KJ?Ie??@G
mehmet	EJH:GCP@hD
mehr	_BH@kA=D?0
mei	N/6a0)cR"N
mei 9999	@?=ZA9dX19
mei ling	]E:WB?9H>^
mein	:9C;D4g3cE
meine	4a@4BSe*/J
meine tochter	JIMFL@n<E6
meinen	aBEEG@:?a0
meiner	a=E:E[Za."
meldebehorde	;E@BG;X>?e
melden	T=;9;6XYSJ
member	x:*"X-3-g]
member fdic	EJKKkFGNH<
member id	lD?G:4@E_4
member name	eHBI<:<Gc7
member no	a@5?aR5@IS
member number	aCKHeCFHO7
member of	a[JCK>:L?X
member statement	:GJHTBBJg:
members	NC;>Q7TH1o
members of	DLG=GF>Q@o
membership	c6/+""O)J~
membership agreement	AJGB@=mG?G
membership card	DK?JFDFCEj
memo	EBHWDD8AkI
memorial	DGaDCX<aA1
memory	FKIBEdQ:<X
men	EHD9ETVBBe
mendez	KLMJJFHeIE
menge	@BDD;@CGZf
mensah	^ECc9<CP:I
mensual	UEED]G9BAY
mentioned	MKHdJLNIJ?
menu	EIKFCIHKHk
merchants	HLNGEFGJEl
merci	7BDa@:7Y<c
merci de	7BDa@:7Y<c
mercy	BaC6EeM><L
mere	8IQ8?;bZZ>
meridian	g>=6d0I=Z+
meridian staffing	LMMIJHHJe;
mernber	3=Z:/0^:dN
mernbership	EFBB;A^C<_
mes	O9T'PVVU/I
mes salutations	AGF<GCYeC;
mese	@@=<>8O?dW
mese di	EHF@F>RDEg
meses	19M8b4b97P
messrs	aaE=A>XC[4
met	BQLa*aDXG4
met dit	IIJCJIE?Hi
met on	HLMiKCBBBC
met vriendelijke	78?j?8/P3W
meter	:;>K.9K<Ux
meter no	JKKHEJILHg
meter reader	KHJFJIAIeN
meter reading	JLLDBIJEIk
method	J8JIZGHKcF
metro	LKMK[U^MH:
mevrouw	f..^0%V>=J
mevrouw van	cFD:H:=@ZK
meyer	AEB@lC;@A9
mg	0=79;~)0/%
mg dl	HJGJIfFIHC
mi	831NFXP1Sc
mia	@@BX@90_>Z
mica	<=c;<P0a;.
mich	FHLCKSk=A9
middle	K]aAJFa?=7
middle last	HKDLK?fKJF
middle name	MIgKKGBIL>
miete	A=Eba=7BB<
mieter	==As>80<<D
mijn	ZEB6E>Y5[K
mild	HJIIKhEFEC
mileage	RT?8<HM<dO
milk	GIGEEBCEEk
mille	JIDBIVeDG?
miller	LLNIHLKMKf
million	BGLa4H[>@T
mills	@EE<>=NDp?
milwaukee	DFCDKf^KF4
min	E.DNNaJS'S
min 99	HILJJHJJJg
mind	FLLB?BXGBl
ming	<A_OaV/@7Q
minh	gDPBB4>AUP
minimum	DJFAhA9E9a
minimum payment	MMNKhKLNK:
minimum term	FKIF>I<IDm
ministerio	@D4DFnU>G6
ministerio de	AE9FFhXDH:
ministry	9@bS=K'77e
ministry of	9@bS=K'77e
minneapolis	ILLIICADhH
minor	QaBW[NV;8+
minors	ICUJ?IiEB=
minuten	?DGAXB6Y<a
minutes	;@>RCPNOM^
minutes before	MLKLLIIJLe
mir	P.5Q:XH"SZ
miriam	AMJFaGCeD0
miss	=OSaUGG].D
missed	aIK<O;?a9V
missed you	JNNIIDHKHf
missing	KGF]?8NaU?
mission	LMLJLdFLFA
mit	E2DP3JQVIY
mit dem	:DH_X@_AZ,
mit der	BFK_VDVZ@2
mit freundlichen	WHTDATRaQ*
mitbringen	.<??9uY45&
ml	Qa4<4d37HM
mlle	?@Ag=@5??Y
mm	IKEf@i.=;J
mme	"T7?PYBf@M
mme aissatou	HIKIIFBa[;
mn	B]7=:/3?Sy
mo	aVLI1WQ:,D
mob	DH@FDK;jBM
mobile	6OS"HXOGIa
mobility	KKJLIfEIGE
mode	Ha;UJ@;gR7
mode of	;T@aOBB_Z7
model	X2*:28>Y;~
model school	MMKKLIIfH=
moderate	HIGISi>FC6
moe	9AAc?:4=?]
mohammed	=_]>A:-B[N
mohan	JGWHKeDKH>
mohd	aFBA@:UUW;
moi	@JJfHBV;@9
moira	BHGYE<;7^c
mois	,50O6NS.Jm
mois de	KLLBLLHKKe
mokoena	8<CSZ4[?9]
molenstraat	FEFaFH9BaE
mon	147L-iCUe8
mon 99	JJJJIAEa_4
mon fri	KKNBCJaHEe
mon wed	HKFHHmEIB7
monat	9=D?We6=?N
monate	X=EU[36=j%
monate vor	]HJGB;@Hd6
monatlich	69DAB:2U^^
monats	@=GETC3b?V
monday	B?OS7RTTYJ
money	J<;Pc0?:"z
money order	LOJLCKGNKg
monica	XDH9U>iAJ1
mono	JJKIJHGKHf
monsieur	^37l3MLHN*
montant	Me:>:;546d
monte	IKKJGgUGK;
montgomery	KNNIKdLLKA
month	CT:aW(DKaJ
month 999	VFGD[BFHd1
month after	LbL;UGILII
month for	DIMB<GXYXP
month from	YLJChCAGC<
month rent	MOOdJLDIJA
month to	HGH8iBXI>E
monthly	QU@Nb/:GYK
monthly fee	FHKXLV;_AD
monthly payment	CHJCgFCHAO
monthly premium	gKMKKJJMJD
monthly rent	KJMgCK6IHW
monthly salary	JLZKCIBGf@
months	MR?J[[g*><
months 99	;aF;QEPJ;V
morag	gHJ;8AREX:
moral	JLIKKEGdIC
more than	ESBDVZM@;U
morning	8@ZSVnD%"M
mornings	KMMFLABdCR
mortgage	9UB^u;3:P%
mortgage application	HHK=kDAAP:
mortgagee	fKLJIMLNMI
morvan	EHF=G_h<B4
morwenna	HaM=FcZCB2
moshi	CFF@SBQG;d
moss	KKMDEFEIJm
motaung	]KLAIEDcC;
mother	A8C2;iaa>6
mother name	K=>??DWkS&
motivo	AFVEF^6CAW
motor	j].@Z:OL5C
motor insurance	oJJJKJCIG9
motor vehicle	K]:DEHWHHV
motors	DB@<WEGBCi
moulin	8^A9W>Q;6a
mount	QHGU?G[Z;K
move	<@BfQ1Q53Y
move the	JLL<JCABHn
moved	@GcP;LG<;[
movement	NLMb^CDKH7
moving	EHIOA:=@[j
mr and	BGH5X4=eTV
mr gethin	DHJEFB^[1U
mr mrs	8S@:FWc33Z
mrcvs	EGBFH;AEEo
mrn	>EBF@q>DAS
mrn 9999999	KNKLKdLMKD
mrs	V>8K9HJVBj
mrs eulalie	FLNEUGDIAe
ms	JBK.GWaT>Q
mt	FC_><6<;aW
mthembu	KMMILEHMLg
much	@YF4W-65Wj
much for	LNNHM@MIHg
multispeciality	KLKLKdHLJC
multispeciality hospital	KLKLKdHLJC
mum	DGF>AT;f6Q
municipal	6MNX7DgHU;
municipal water	KKGFKDaAe4
murugesan	KNIKLeEKIF
music	FII:CGRb<Y
mussen	BEGaR];<Z+
must	<@fV>+FGIf
must be	;IZeL?0AHY
must not	GGJU?A_^V0
mustermann	VCg@a96B:8
mutter	-563:SUt08
mutual	lR?J[3X;1@
mutuelle	h==Y=:4<8Q
mutuelle des	fB@BB<8@=X
mw	6<<Y]b4.5K
mwst	.7;6;"-8,~
mwst 99	4?@>B%6=6~
mwst 999	CEGCE=?G?o
my	3?CKeIWGLW
my child	JKLHKCBiD=
my death	>KCD>ZSHb9
my knowledge	QNDBFVfD?>
my name	MMNFJFODFf
my opinion	KMLDJl?FE<
my son	JLLbGAcGG8
myself	VKMWG<TDTR
mz	EGQ^DG7DHX
n9	L./ZN7]0H[
n9 999	BCGl=F:B=N
n99	CGR2_=BJXS
n99 999	GII;bC:MaE
na	%b/[#%dN=H
naam	"&%"S"b#Sa
naar	@E><b^@W;:
nach	L"&@LM]X"]
nach 99	>B?>E;cU?Q
nach dem	;?F<C8WY8^
nach der	_GFBFXU?C7
nachname	GHFEWBdEG:
nachste	AYE=Q@8]AR
nacimiento	OSm22C_16"
nacional	??rD@@5BB4
nacional de	??rD@@5BB4
nacionalidad	CEoGGD0FG?
nadja	=?EYE5&.=v
nagar	?WRT]85B7S
nairobi	C[EB;><9Nd
naissance	BFeAGBa<C6
nam	@D<ZO<gA[)
nama	/=X3/aUTH<
name	FQS<=gOQUC
name and	Dl9:BDg;ER
name as	aSADE:<E>d
name date	Ga6IK;gEBN
name des	BHEFHKQbE9
name dr	GKEHIbA?a8
name first	NBPVG[[EC2
name given	FRJZBh9>@@
name in	XSA=;Vb9T,
name mr	@>?MLaTL9W
name mrs	FHFCEcYVD9
name of	WII]A+ZZN6
name relationship	]D6=X;UB_7
name result	MNLNNdJMLI
name street	HjIJCHOKH>
name vorname	?GXCFp4>A4
named	xA=K@KVVH"
named above	XHIbB?B_=<
named insured	mJLJGIGLI>
namen	@BD6Q>ZP8S
namens	Y93+9Mk-1J
namens de	_>:<@Uc=:.
names	]<mUH,7-<Q
narayanan	D]JBAHHKe;
narne	B?K8K:BQZa
narne of	DE>Y[[;A_/
narration	HIJFhJGKE?
nascimento	A>^B;?ZC@S
nascita	@Yk@C.N?89
nasi	DHHLEEBJDo
nasser	>HHHASGJGe
nata	;=0P=Jfe:%
nata il	JIAHKUaCI;
nathan	Q?@ZA7VE@a
nathaniel	D@D>]Q<D]G
national	:Td7N8GISS
national bank	MMLMhKJMJ:
national identity	IGfHGHOGJ?
national insurance	HdIJHIFKNN
nationale	b@]^?92:;0
nationalite	BEoGHG>D?;
nationality	9=~>BD"TE8
nato	74LM9a^P56
nato il	?<U<BaQ:=H
natural	<c3ND=US8T
natural gas	KKNKEMOOMf
nature	T;:aYRWBO+
nature of	H:9d<UZCT3
navy	JJIEFFEKHh
nd	YC@BVM;ID_
ne	3UDLPFXV5S
ne le	)YEO2U]^%A
near the	IJHCH88b^N
necessary	SIJIKGLHIf
neck	PFB?Ea;?<a
nee	2:TS<UIBW[
nee le	-6VV;WLF[G
need	RVSB:IMNEa
need not	S]LVBY;B4T
need the	8FGc=@]D_-
need to	P^FH:XGL4a
needed	CDENY^aS-B
needs	WB?VEOXa@7
neem	7;_6=S'aR8
neg	EJD@KgGFDI
negeri	EB?CEWTbA8
nehmen	>DIaR>U?b-
neighbor	PJFdHT@HGD
neighbour	9C;Q9HZ:8f
neighbours	FIK6@;?_;l
nein	W;Bi=S"46L
neither	GJFVG8_^U:
nel	GDEFA<B?]c
nella	BB=6:5[@Ci
nelson	MEG@A<<GBq
nen	IKKILHEIGh
nepal	HIcKHG<IGR
nephew	ULLFX>dGB5
nerea	bGEFG;ADFY
nes	<EBeE]8BC6
net	/>8398>;~f
net 99	EDFFU5CIWe
net 999	@AHH7C>Kp?
net pay	7)AC*:8C~A
netto	)#))&"%+~Y
netto 999	BHJDH7CGBp
network	_S@AW@?C8V
neuer	@EG;cAY>Y1
never	XB^Q4=4TQM
new	N>QRMK;2?r
new address	FLgYHBUEG.
new york	TKHHAUAH=l
news	IIJY@SeB@@
next	@G7I6l7P>[
next door	?FFTBQUX:P
next payment	HLMLILHMIg
next to	DYI6C_O:BY
next visit	KMCNLeIHME
nf	CFdBB@BEBS
ng	DGgUBX67DD
ng9	W_JGIFZF?:
ngoc	PC@?@A=<Ui
ngozi	PE;X6Z173f
nguyen	[>RWF%/IY[
nguyen thi	DHZ?FFAD>h
nhs	GJJFGnAGDC
nhs trust	LNLHLdILJB
ni	6:aSOWU9X9
nic	HKZICKBJi9
nicht	SK/UDDt9Y"
niet	AURE-f9LLC
niet eens	DbH>FCB;BX
niets	aHD8E@5Y>Z
nif	TW/5/J>4Ua
nif 99999999t	EIIJG>IIFl
nigeria	KHoJJF6QI<
night	B;9C(a'>fb
nights	AFGP:RM<Ib
nik	BCfEC=QAC;
nil	dFFD7S?F[B
nils	BDB>[VBg=4
njoroge	KFKDBKT>Gg
nl	?B^;f8Y<9=
nm	?RD@BB@ZCl
no 99	E]IA:@g@8Z
no 999	LWCVIRb=N4
no 9999	BQIMO8IVOS
no 99999	9;>R<c2SeN
no 999999	G:KKMTOK?a
no 9999999	VQ@=bC@Y4M
no 99999999	bS3Q:6CLCa
no 999999999	QIENAHHUHg
no 9999999999	E>Wa9R*?_X
no 999999999999	QKKPLKLMLf
no 9999999999999999	FE2VDAkCE?
no cash	LIMMEMIAJh
no charge	BDJM?eM>8T
no cv	NMMHKLdLHB
no description	KgMHGCLJHC
no interest	JML@kICJH:
no jalan	HJIGJVWHFd
no longer	SLJBBQCHCg
no o999	GII>F8ZFZS
no of	@D2>WD7fCa
no record	JK;JKGnCEA
no refund	HGIGE?BIDh
noa	GKHKKFGJKi
noah	:@5C>sO<;>
noch	AL6UWE6a&V
nog	;A@0A4QT.j
nom	BWmJ/-PNa"
nom de	?QJ[CDM@^;
nom et	=BRBBB8Zg3
nombre	SXaN'I^'(3
nombres	:Ys<9628=/
nome	,Ll.+;V%^F
nome name	GI]IH?7ICe
nominate	TKIE[F5IYX
nomination	<HI?pG<HW4
nomination registered	HLLDhLGLHA
nominee	b??9t<0CJ;
non	R9PM=S[E:Y
none	]6hiW56T*)
noon	VCCY<H6LYQ
noor	DZRVUOAU<A
nor	EHdEFDICGA
nord	@B?=?=:i=X
nordlicht	]DFBFQ;Ca:
normal	BLGSGn3NR:
norninee	;6@8X;5>q1
norte	CBBBaC:B?d
north	7B]g3JW4NF
northern	T>=>P<8V>n
northgate	BDEN@a8aFP
nos	]D>WV;G>5R
not available	NIDJEi>ECG
not be	IEGHAIBIdV
not bill	tTC>V.SE?-
not by	EIL<^AcDV=
not cover	PKNKILIMKd
not drive	LNMMLeIJJ>
not give	JLME?DMHAj
not have	[T^CKM?YH5
not hear	TGKECaPaD2
not know	]KM=FAA<:e
not paid	EPLX;FW@[H
not pay	[EDLcNW>3=
not proof	EIHFJL>HLi
not reached	ILN>EJFHIj
not real	MaaHMYGHH2
not responsible	BIKDC9[JHf
not returnable	MMLNMLNNMd
not sell	JMMDJ<fIBM
not send	CRIU;ZRCAZ
not stop	JNMJJWUaK<
not the	EGFSC<]F]J
not to	FSDBO8<J=s
not transferable	VE9AS<8E@g
not valid	<C2>C^Oe>G
not vat	MMNKJKMOMe
not want	HMK^<;aYF9
nota	9;Fa9V4Z;S
notar	BEJaJ9e@=5
notar dr	BEJaJ9e@=5
notaria	@B@>[Dm;@3
notarial	EKFBIGj=F@
notaries	JMGDGCmGD:
notary	=@B]I;[;5b
notary public	IKHYTCcDE9
note	[MK>R,HC;c
noted	aTJK?@[BV5
nothing	:DBIReQPLJ
nothing to	FKKDGiBIZ5
notice	O[Cj),m1PA
notice date	K:fX6=.DRL
notice no	ZaFAGI9MEH
notice of	VgQc'Ab79"
notice that	HIH4FAqDX1
notice to	OSW=I7Y>Fa
notices	SKNfGMSMJ7
notification	LLMDJJdDIA
nottingham	TEEFHGjA>B
nour	AJJII@JJGl
nous	H;<a31*a]D
nous vous	RCEYD:7h=?
nov	77R3T;DH7r
nov 9999	F@L?O3V[1_
november 99	JG=<DEdXAZ
november 9999	R4FJMDZPf&
novembre	476R51Eb_R
novembre 9999	>CB8=<T=fR
noviembre	CIF?DB^a@7
noviembre de	CIF?DB^a@7
now	L8AkZCQ:=O
now on	aHKQVb?@=7
np	HLHKJiHHIC
npi	IJJJKdIKK?
nr	UJ"[.KXDWE
nr 99	h1M92XV81B
nr 999	FL'_'WPIb0
nr 9999	((4kL5;-Kd
nr 99999	@7D>?==Eab
nr 99999999	BJIHJaaDH;
nric	aD?B?V8EVM
nsw	FEJa[Q@BS5
nsw 9999	IFKbVXEGA9
nt	T?]<ONQP>C
number	ZXaEVBEG5M
number 99	ZNG@6PWB1h
number 999	BaO?ZQX;>B
number 9999	]KI7cHFS4N
number 9999999	R;;Xa<5TKS
number 99999999	>@cObDSE;;
number 999999999	_AUY>A7ODQ
number 9999999999	:X;7V:VY:_
number if	=IK]<b>HDP
number in	AFBaChXFH)
number is	KNOKMKNLId
number of	c?X9KNS=S?
number on	RHiU<<<DGE
number see	LeLMILKNLH
numero	6ic>9:B96K
numero de	AcZEAD1CAY
nummer	:ND=SX5<ZX
nur	L361;KY%Nh
nur aisyah	GKHKJ[DDa7
nuria	<A:<=ap8?3
nurnber	VOa<::<AWI
nurse	7?S76nTA]3
nursery	:@:89FNe]I
nursing	IC88<_Ej/I
nursing home	QK=HGlVAC7
nusantara	ZFAH]E;GAW
nuttall	LMO?ILELFk
nv	LLMKKMINMe
nw	AFDFADaFBf
ny	GBOETVVD5Z
ny 99999	CHFCXZBG;_
nyirenda	HI8DE>IAEk
nz	CGRHFEAEDi
o9	=L_:KZ=55S
o9 99	'*b?Hz"+"M
o9 9999	.ba/6Z_-%-
o9 9o99	XRK@9XB%IQ
o9 9oo9	@?9<C8Sn64
o9 l999	KLEG^XaDH6
o9 o9	EL?O=b]EK4
o99	V/a-DIR8IV
o999	N75e-:d5X>
o9999	7[YgP>-9(C
oak	d?BSG62AFa
oakes	FJH6F=[NEf
oakhurst	FIHDHaM<]9
oakmere	IKKhI<ACGH
oaths	KMJJIKfJJ>
oben	:GI=WD_C7Y
objection	NNNfLGEJL=
objekt	HGKfKDCIBI
objet	ZBA5<:0IZb
observations	BE^_GS;@O3
observed	=GGEJBX4l:
occasion	IJIKILFJFg
occupation	aEGM9Qi=7;
occupier	I:KjKFEHFI
ochoa	EGICECj?GH
oct	22RVNRMF>[
oct 99	GC8WY<Q>8a
oct 9999	35YCPYPOJG
octavio	FDBBAFo=D:
october	8CKVMGZ^FJ
october 99	JHUKTNZNN7
october 9999	:JJ]H;SROL
october and	KNN?KKCKGi
octobre	@@<8@ZUV[G
od	:AK;8Cg>NL
oder	Q<=eW3W.6F
odhiambo	9AAN2LIX_W
odierna	LMKJMdDEJF
odile	_<R6A13[5]
odometer	@GHFCI=GJq
odometer 99	FJJIIMDKMj
oe	:Co;MC;><a
oem	DKKKHGDMKj
oer	DFhF@A@A@;
of 99	J@AeX)F[OJ
of 999	KMYOM?M_:E
of 9999	BBDh?@kT;*
of 9o	FJI;?=ba;R
of accident	nGGG@BAEC;
of account	@?C=tQ:CLA
of action	E;i?FH>MG<
of address	BF<[DH>DBe
of admission	ABiECR=N=7
of any	YMKKUURIT;
of application	JHQ]JHRXG;
of attendance	HKJEHE>mF7
of attorney	aB@9]He=S3
of august	LaKAGCOZ<T
of benefits	mJJKH>GKI<
of birth	I?u97[UOF/
of births	JKRJM@dAJD
of both	L^M]JJLMG;
of charge	C?HYB;6Aad
of child	@C8GEel6@2
of children	IJJEGbZAW5
of citizenship	C@vBA?7?B5
of claim	gJLHKIQLF@
of claims	eNMLIBLLGC
of client	JLMALCBKFl
of continued	IJLKJIDLgG
of court	LLKLMJdNLC
of credit	IHJIfJDKF;
of death	P=5@24kAGa
of deceased	DG;HED[JP[
of december	GKLM[JFW[:
of employment	;MD>>C<@}5
of equity	LMNdDKCKKB
of every	KLMOIJDeE?
of examinations	JJDKHIJdGC
of expiry	J?lCA<NB?G
of family	;B7AELa<W[
of gst	LLLNMLNNMf
of her	@CG=?Jb5UW
of household	JR?MMHdJJI
of income	EjFGDHAHX=
of india	BHv?H<7;M9
of insurance	tFIHFH@IF8
of interest	EaJSZFBDD<
of invoice	LHNLHLMNLg
of issue	GXuY9+RB02
of it	HKL?B;YFAj
of january	YWGQEHWEU<
of joining	^CIJBF@Dg;
of june	CGHGbCTK7Y
of land	HJFnIJ<GJ8
of larkspur	JIJDIC<IGn
of live	KJDILHhFKA
of loan	JILHeLHKK?
of loss	jJDFHAWGF8
of march	EFE7V:U9W^
of marriage	EG[:GBh?@9
of marriages	DF]9EAe=A9
of member	JMJKEKBLeG
of minor	EaKC6He@B9
of mr	DZBQTNS:QK
of my	IH[HZ@]HL5
of next	ELLDJ>7ELm
of nursing	GIIABZ>j=4
of owner	C?<TCI;IEo
of ownership	DG@BGH:GHu
of payments	KKKIgJIKJ>
of pensions	@DCD>A8GhW
of policyholder	jKIJJI?GEA
of port	HCKGNHfB@J
of property	QdI<DH[GG>
of registration	95G9D6g4=k
of report	GKHHIacIH9
of residency	HHeFGGWDD>
of rs	>aG_RC;BXB
of sale	BEF=DA7IEz
of santa	MJGOJMfEJB
of science	DJDEID8nD@
of secondary	JMGLLHFdIH
of service	G<BJ2[j=FK
of shares	GKLDfKHHJ?
of st	=B@R?9Z5<c
of stay	GJdFJEUGG@
of study	FK?KJDChFG
of tenant	KLJnGLBKG6
of that	QNKLNLdMKE
of the	KN<cQ5oU-L
of this	RNH7S8fU@M
of title	FHGfGJ8HJY
of us	GHG>FARRhB
of vehicle	gKRJKHAHI@
of what	bLJGT]CCF5
of work	OGD<ARF<nA
of you	]JLVFU?@;U
of your	sKGOHHIEQ=
off	A6<D%YV7vD
off the	GJJ[AZ_A6;
off your	NJJBFD>CfO
offer	ZDCbKDDfY"
offer of	@FF^@A5ea2
offer you	UDF[4=1Xg9
offers	III:E>rD>B
office	>XhH87dP^1
office of	;LZ)Y2kf0"
office the	EdKFHMCNJB
office visit	MIKJEgILI?
officer	2<^:a;d,UJ
officers	NLMHfLRHH=
offices	JIIACEkFDD
official	V<c^:4;^9>
official use	[L^LMG<GJK
officier	JHAFIHh@G@
officier de	JHAFIHh@G@
officine	E@9GC>AEp4
oficina	<?>ai@Y?<-
often	JLM]ISEdA1
often that	LNNaJCIbG6
og	")/u2K^*"A
og links	CEFeHW2C<N
oggetto	X9<da(F58H
oh	SJWBM^RVA7
ohne	TV311OY+?W
ohne abzug	<BEEE];H=X
ohne unterschrift	X8@DD9g9RA
oil	CGHSDAAGBq
ok	6:MjTVK9-E
okafor	9<A;dS4]5X
okonjo	BMG<TZ=>[M
okoro	>DB8Y2]^@P
oksana	BIED;3Zl2=
oktober	N45YVWW"NE
oktober 9999	ZDBaE>e35*
ol	GHcF?<;FDY
old	=>EQ:OQCIe
old one	HHH5JR^?j)
oliver tran	FFLEZEF[[;
ollerenshaw	GILFHaCD8d
olumide	KNNeJ[HIG5
olumide fashola	KNNeJ[HIG5
oluwaseun	CDjBAN/7b6
olwen harries	DGI@EAZS[:
om	MA]MY.MKBG
omar	^@O==G1c9>
omb	QkHKGGFKD@
omb no	IkIKGIHKEA
ombudsman	HLMDdKGJGN
ome	MMKMMKLMMf
omer	FJJAS]dAD2
omschrijving	]6=68;0;Xa
omschrijving prijs	DFFCEE>E@g
on 99	FF;D^9RKO[
on 999	GJJV;A_D;[
on 9999	8CaQ7GLR:b
on 99999	^JFADa;_D:
on all	LRNAIMHNMf
on august	JBC6GIRIaZ
on back	MKMHEDFKJk
on death	hEGA_E9GA8
on examination	NOOINdJHMD
on file	NM994VYTe3
on friday	YGIZ=[9QMB
on id	dLHNL@FMJK
on january	EHBQH9R[a?
on july	@GJMaUWR4R
on june	OEGE>QQ:]Q
on may	ZHK>BQhDAB
on monday	@EGT7_7ROU
on my	5EDN;WU>Ra
on o9	FFF^aZ<G::
on or	JiLa@>=CH?
on our	LIJRA8?cRP
on september	BZGQ>N[V4G
on this	b]GVTU/N;6
on thursday	aC[Z;Y0D,K
on time	GNJ?A>[Q6e
on to	NKMaJIFH[<
on tuesday	FGI;Z5RhT9
on wednesday	BFHa@Y96NX
on wednesdays	ILMGJ^FT]5
on your	VJE&kU>FRL
on9y	bIJDZ9FIEL
once	FLJfQSET>8
onder	BFG<G?d[?B
ondergetekenden	HIK^II8A_=
onderwerp	;<:-?8(a8k
one half	GUMIDKdLGA
one hundred	KEMHSGGIFe
one million	JKNd9LOHJL
one of	IKF1>5ObZU
one only	JLLDBEDFGm
one time	I_EWBCRI8X
ong	=FaW??/BYX
online	EWTHXM3H0e
only be	JH_GH>AdI<
ons	9?9d?M+Q6W
ontvangen	59>X>4aW4Q
ontvangt	AEB=BA/A>s
onze	;BB]ET476_
oo	;;?GQ=28Lw
oo 99	IEGCfD?FSC
oo due	KKJgGHGKLD
ooo	gT="H+8"eF
oosterhuis	EGFCDB?BhC
op	"""]"Qe0UY
op 99	7;<^<I]OR<
op de	=EC[EP]68K
open	L?ABL0XTB^
opened	>CFBzB9B:>
opening	2;CN|?6RF2
opening balance	<>HC|E?CK'
operative	>DCUf@<D>T
operator	CDE:KP_DTU
opgemaakt	a>Ca@C6A7L
opinion	HKLWHl@DC7
opticians	HKEGKjEHH:
optional	TZJIH[QIL;
opv	JNANNiCHMA
or	TYHXETEH8U
or agent	EJEIJkBIK8
or bearer	IKKJeJINI;
or before	S]IbIG;FQ3
or give	YJLF]BgJD2
or madam	DIK=EB@UDi
or other	O]KHKIfJNB
or services	KJNKKIRLMd
or the	QQM[IUQWH8
or to	NHGBKBaABd
or your	TPMIIGKJJd
ora	CC=CFh;@@L
orchard	;^BJIMZZIA
order	:>@&F)dA?~
order 9999	MMMKJHEKJf
order no	EGEB=9=GBx
order of	FCHBeA;a7H
ordered	9DBE:7Z?;t
ordered by	<GFN>;9E@y
ordinance	KGFKFIeLFA
ordinary	ENQBmFBFO5
ordine	BC^CF1aBCT
ordonnance	>JHJJ;EGFo
ordonnance du	>JHJJ;EGFo
ore	#0;>&U-aTd
ore 99	/<6O1a%,5h
org	<:]?7<:Zg<
org nr	BAHCAAA]f8
organ	AGgIF[>ID:
organ donor	BHeJFa?KE;
original	d;M<A5SNUU
ornella	BB8:CW5]h0
ort	]4CTX)S00Y
ort de	HKMLhLJMI=
ortega	:IXXaA2RQ.
orville	BGKCBI:DbW
os	<hF;=<3@ER
oscar	KDHFk;CGCF
osei	VCH?;EPUBc
oskar	JKLFI;cHDT
ostermoor	?A?CC?@;Zc
ostrowski	IKTAH;bAEP
ot	>IP=7T=C^V
otal	ILGJGFIIId
othman	@HBDD;[B^U
otieno	;Y?Q74O;^U
otorgante	EEACAEm?B<
ottilie	8XC9@bO8=H
oty	Bk>BCA9HB9
ou	+CN6_c-P0J
ouder	:<67@5ac7<
our	T;=DAA_>Mo
our account	HILX=H?A?h
our client	>EJ8:;uC9I
our company	DKKJNG;Im;
our condolences	NKMB[JCHa9
our fee	DHJYA9c=MN
our meeting	IMNGKB]I^;
our office	eJLYPXAE@2
our records	a?B51TM@:b
our ref	O;?L()~/J:
our reference	;UG:9>P@2v
our website	KMOJLAJLJi
out	H9<[?:PN7s
out 99	FFJFADDKVg
out and	JKLHJXHa9G
out by	GJIYG;aX>F
out for	QNNEIEhIF9
out in	TLNbYHDIE6
out of	UD;ZMBKYAL
out on	CGIV?];=9a
out the	FGJFCWRG8h
out to	DIHT4C?D;q
outpatient	IMMMKiFKJ=
outside	LJIXC=EBHg
outstanding	>[G7G@;@Ph
oven	FCAgP=:E?I
over	Q8<KZV[#,a
over 99	BBFRfNJC<J
over de	AGF;D@3:?u
overdraft	HKNHkMKIG;
overleaf	FJJBQEaJ[:
overmaken	EFF=D;@DBr
overtime	>CFD8D;GvC
overtime 99	G=KK@IFLhD
ow	FP?HGFIFGi
owe	]YX,ZJN5.P
owes	GJI@=B?DDo
owing	KLK@FD<GHq
own	RK8G>1n?dD
own will	IKLEAMUa9K
owner	Gd"uI+"1;i
owner and	IKK]I[<JHK
owner name	=b5d>=8A=Q
owner of	_gHV?D<A?<
owners	KA@f=6==RU
ownership	EB>N[D=DDk
oyelaran	NFHdCY?BLE
p9	MAX?@aI;6^
p99	BjZEAD:W;:
p9ease	ZEE;8S@;6g
pa	]XY4J]28;G
pa 99999	VZaDWPDH75
pacheco	@>aA>@58=f
paciente	TB<==t76@/
pacific	aBDNQ<9?TW
pack	EGIBAYG<<h
packaging	HKLFFFCJfI
packed	GIC?C@?YCe
packers	GEHH@A;?eO
packs	GKJ?AhCHCL
paddle	DHMB@GDKAq
padre	?<S89LaZ=G
pag	HF=HIFfEJA
paga	GEC]BB>Hh3
pagar	[?<=-:;A?u
pagar 999	DFDF8CFHEs
page and	SNO[JL[KJ<
pages	F@Bc9<?P8[
pago	a78WYQ+1TF
paid	^M8SB0:Aao
paid 99	SNE;GHRBR[
paid 999	^KFT>Q:N:Z
paid by	E=;QA,aJ[X
paid for	ACHT3;4<6|
paid in	_1BOdBJE-P
paid on	OI?XJ<5WM[
paid rs	WgDVFFGID8
paid the	DDJW>D=7[^
paid to	^KE*V;;QC_
paie	HGJFJJZHb<
paiement	2[<5T724^X
pain	EIGEErBT=4
paint	CHLIFDBMIn
painted	GJIdH@aHA2
pair	GGI@CAaDf@
pak	IUHJIHHHJd
pallet	LMLHKDGJJd
palmetto	fJL<FDFKHT
pan	?[PIHH74Pf
panel	aFHE@;UIAa
panels	HMNADJHLJn
paolo	l@91<]O9?4
papa	FHC;H>;BFr
papadaki	Bk?BXC8?D:
papadakis	W_HAS96Y<F
paper	]DPL6WCc83
paper with	aLKIHaDHI9
papers	ZhH87YY>;/
par	O%BN&;a"]f
par la	IFF?FFe?EO
para	a0OMHPmL'%
para contestar	DIHCEFk@D<
para que	DGDXD<WR?U
paracetamol	IJHHJY@cG8
parade	DGJ@LELBWf
parcel	BiHO@C9D@Y
parent	:K0/&YOu"[
parent carer	JLLJJE_Z;B
parent guardian	BG<HFW6cFM
parent or	VGHJK]QWH<
parental	HHOFGP:aa6
parentesco	h=8A:2T]>A
parents	C>P1;FRn/Q
parents and	LNOHLDOfH?
pargeter	KMMIJIIKJh
paris	BFY_?]:B<J
parisa	@AG?B:3[?f
parish	AT6M;(Z,2k
parish of	ACBUB:D3;n
park	=N<S4ATMX[
parking	462W-0X9Oo
parking services	CB9:FHZGDc
part	NMDM9XG<Z[
parte	Z93YN)h35A
participant	i>7>Y;8>JK
participated	KLMJJFHeIE
particulares	fFGF[E=HE6
particulars	M7:WaU[VG3
particulars of	XKDWHD^IF;
partida	>c1]4>Z:AE
parties	IJG^GJfJQ;
partir	bDDB?B9A@]
partner	/c5?07L(jV
partners	X=>XIO]JY*
parts	A^BPX:4O6^
party	^H>U>7q@EB
pas	+8iX[HQB..
paseo	=IBCD[=GFg
paso	KIJGII=EUd
pass	)33W4QDaQX
passbook	CHHIhEADT=
passed	7:?-0*'t<r
passed the	JIICHC@n:=
passed to	DKMCBB>JDs
passenger	QC>B>Q4;@s
passeport	=A~A@>3=9.
passera	f@Cg<:45;/
passport	-4~+*II>H0
passport no	@@u=A9Y:I1
past	O<C5W[YBIO
past due	R@G:PAcG<W
pastor	GHJ?D><_=e
pat	IMIHJfFEKN
patel	dGGDCR@GAK
pathology	GLGKKiDIHD
patient	L606)~64:"
patient mrs	UNNMMbLMI;
patient name	GDBFA~:D>*
patients	GJGGIfX@C:
patlent	CDCFChEK?K
patrick	@CACM=/EVr
paul	T2[ROG;8MR
paula	@@=>@N4a[H
pauline	cDI<DVWAR5
pawn	JHFEpACHE3
pax	JJ>JKGHKJk
pay	IV>2VLU2jQ
pay 99	L@D;GI0AmY
pay 999	=E>+)?T;yO
pay and	ElJCCG[F;3
pay as	O]LKCKcJD5
pay at	ZaGAEI:MFL
pay back	JMK@mF=FF@
pay by	<DF92PUB>}
pay date	E;JK=HHLl?
pay for	DZf7NO<.GT
pay in	NbK@?F;GTT
pay or	KLLIJKGNMf
pay period	C>IJ;EDKp<
pay rs	FHJDXJZI_5
pay the	PEWRE<v701
pay this	BFKG<jGJAM
pay to	USFLU>1:6d
payable	YU;b7O"?YT
payable 999	:_@f5@:FZ<
payable by	c^E8D@?J<J
payable from	FHGJDH<K]W
payable to	NAH^5X>EUR
paye	OY;?595?lN
payee	VWB@XC9ERL
payer	fk72RJ?7E8
payer name	JhJKDIGLJA
paying	7?CV[GYBCY
payment	JCGGpO@=<V
payment 99	DCD>^?7DIj
payment 999	<?F?faUE<;
payment due	>AHBs;DJC@
payment of	]>g89=4G@U
payment thank	JHMIfZIMI2
payment will	>EJ;eEBF>^
payments	LRA=iGZH=A
payments of	E?K8]@[IBZ
payments to	_LMYbIHLI6
payroll	<RC=J<8C})
pays	@Se7<U?JQJ
payslip	5/:=087[~"
pc	DFDEDDZGFd
pcc	TLI_KF[II:
pcn	AEI;EF^FFY
pcs	HHIH@DCJHp
pd	9<@V8f4<9Z
pe	GHdGGDBSEF
pebblewick	DGI@EAZS[:
pebblewick pottery	DGI@EAZS[:
pedal	DGKB>EEKAq
pekerjaan	==d@>_K2=2
pell	XMMLJDEK:c
pemberton	AbC3@c8W6J
pena	EGBHBa3C^W
penalty	=d=ZE8QD7X
penelope	CIDEF8:D>s
penhallow	P[H/8a=:6b
penicillin	ILJJKeEKI?
penrose	:EL3?AdFMd
pension	"(,'J%G&~H
pension fund	:GKB>G@GhS
pension rs	FHGJDH<K]W
pension trust	BDLE@J@HeR
pensioner	:8@;>81=y*
pensions	:GB@:<3BuM
penta	JVENMdDIMA
people	G@AN-<UH]a
people before	IMNBCHDHDm
per	c54aS@=JYD
per annum	UHJYSHBJ]9
per jaar	aCD?BE;Ab8
per maand	aEEfEC4:M=
per month	[W:aK;_9Y"
per week	P9??:LSSP]
per year	UGKAX;TFXI
percival	HILEACHHCn
period	kHBJW<?CeD
period 99	aA?6^95DhJ
period 9999	[EHGAE[H^:
period beginning	JOMLAJJLdE
period ending	JCMMLKKNdC
period july	AAJa;IAG<Z
period of	eGOYJGTIO4
period year	H>LLXJJMeA
periode	EW0P23T0gK
periode 99	?aEAA=:BaE
periode du	TCC;HI_@AX
periodo	=A=?7A9Dal
permanent	R<qXI9<<^(
permis	B>gBD@9Aa5
permis de	ECaFFE@Eb9
permission	@DPSAUJj59
permission for	IJJFIM8oC2
permit	>:Za=7,Y4b
pers	W8D;<?8AmB
person	tDCBCIa3V;
person named	aKG>@CNFa<
person to	jIY?aL:B;+
persona	>Z]a>a":A.
personal	gMT?Q4c1?>
personal liability	dLMKJLKNKE
personal property	eJLMHLMMKC
personalausweis	EFVIKDgCC<
personale	@=RCEa8?AY
personally	NKJHHa]IH7
personen	M4.X6+o1'9
personne	?AXBAD9?9l
personnel	JFRHFGOIgG
personnes	>l8AA</[9C
persons	aDA>K?d@VK
persons entitled	dMLMNLFKLE
pes	GKmHEEDGG6
pet	c>?G>)G?;p
pet insurance	jKMJHFILJ9
petaling	KKJMKKLLLp
petaling jaya	MMLMLLMMMh
peter	8Z>-/CgKNW
peter odhiambo	EKJE;FZd?Q
petersen	8<Y?AH47jG
peticion	DF@ZEX6bC7
petit	JIYaHEZDI7
petition	IIE@IJjDFL
petitioner	IHE>HHtBE7
petra	ABH8d69Rc=
petrescu	JLMGHJCKdD
petrol	D@>CK??DDw
petrovic	<fEaI[2B;0
pets	GJJcF7[IFU
peugeot	FHFIIHHIHj
peut	AGH]FC;=^H
pfarrer	7=?6>O%/4}
pfizer	HJAMLeGJIE
ph	g?<>NU3M*S
ph 999	kEBEDX:?4C
pham	YCm=AO1N2D
pharmacy	VABA>v<G<7
philippa	VDH^;?J?UO
philippines	GGTTEAh=B;
phiri	CE7UaKI<>X
phone	CK7Q:[UD7b
phone 999	G:@R@STAS]
phone 9999	CdHC[]CH@8
photo	8@m9LG*T3[
photo id	HJbIFV<?DK
photo identity	DHbGWC?ZC<
photograph	EJH[Gag:=)
photographs	?IHYV5Q4I]
photos	iLLEG;>GCV
phuong	fID^F8CED8
physician	Y?CECv=?;7
physician dr	BDJLHoGEEA
physiotherapy	BKLGJnDGB6
piano	28<cYY554M
pick	BEa;>a5K<S
pick up	HG]?C]:NCN
picked	GJIBFUCHEd
picked up	GJIBFUCHEd
pickett	HJHFEGNHIg
pieces	EF^GF[<@BZ
piet	LMKBKD>FFl
pieter	>C^:B4aK7K
pike	@DC4<Of;RU
pilar	5?=a?Y];?N
pillai	CEU[Ub7S:5
pin	9oG9]<K?V*
pine	OKGL;C<aAd
pinto	A>9]U>9k>+
piotr	>^C:<=:BYW
pipe	GZH7UB@V>Z
piso	DIAhGBT>G:
pitch	JGIEFEJKGe
pj	LLKLJIINLe
pjsc	LKMJgMJFEB
pkw	S:C<D=Y<<^
place	?;aC6KaSFL
place and	MNZKMGIJb<
place du	^?<WB789SW
place of	C@o<A<p8L#
place on	DII^E>Ib<G
placed	WIGDHU;<C_
placement	CF=8b>f5L5
plain	HJMUAAAIFg
plaintiff	JIH@KJkIF@
plan	~/.XHkI,5"
plan 99	RKKHCEeKFF
plan no	hEJe@?>F>.
plan paid	kKKLG;JKK=
planning	A=D([ZF6dL
plans	WSKGBfLG>B
plant	MNJLMHEdEJ
plate	X77M;;U@<e
play	KMIHKGJIIh
plazo	CKI[_HOHF8
plc	bB@>h?2AY;
please	HDDZ8K?[Sa
please accept	TDH4:W1U^N
please bring	UFC;;a;^OB
please call	FFG><T9bF]
please check	GDVY7DQCQU
please come	KLKJLQKKIm
please do	AHJM>LgT9J
please don	GJJNX9fA;E
please fill	JIKDbZTD<<
please hand	DJ_AD;=YVP
please keep	ZbE<NF7@:Z
please let	8FFP=Bn71R
please note	LHKY>FeID?
please pay	6XAK'e/NKa
please reply	EIIfa?@ZA2
please return	ADbCC?<Q;a
please ring	PJK:B[>6iC
please send	aBGS4a0[2C
please sign	<CEMN6E[[S
please tell	=EIa8=:>V^
pleased	;@V[V?5Z]9
pleased to	;@V[V?5Z]9
pleasure	dECAAA9b=L
pleasure to	ILLHIFEiC@
pledged	IHHAoDHKG5
plot	6N:qD4=HUI
plot 999	I]LTFF9HD^
plot no	IIJkHM@IU5
plumbing	C@GNQ<<E=s
plus	?O7a[-S2A[
plus vat	?CFa68a>'Z
pm	F<FQ;FUBfE
pnr	FGBIEEFCHl
po	SGPY:Q<E7c
po9icy	jEI@;BAG>I
point	[=F9Pa4QV@
points	MIGJDQIIGf
pol	WDWFD<CGFa
police	a0=N;6~1."
police clearance	KKDELEdFJQ
police station	CH>DGLrEB2
policy	~8?2-;=>*,
policy and	jKNHFIHKI<
policy declarations	eLMKJKJNKE
policy details	dNONNNCONB
policy is	iJMGQJELG<
policy no	|CFB@D<G;/
policy number	~@B@:<ME='
policy period	pILIGIILH<
policy premium	gMNLKLKNLF
policy schedule	jIIHFGEIF@
policyholder	w@DB@B2C7J
polisnummer	oDDBDF@DB5
poliza	q>@A:79?=I
poliza 99	gCFEA<ACAR
polo	]>=9>6Z<?_
polytechnic	FG[FCG?eC=
ponce	]GaGCT>HG<
pons	GHF[G[:5EZ
pooja	CHF;Z=Rg:5
pool	NCB3GQ5>iF
poor	LG][CY59_.
pop	FFUeGU=??4
poppy	UBE@>E46Fk
por	A^"Y"GZEFa
port	5P0ID0R[2p
porta	EHE5A3:^Ci
portal	]aMBKH?^C8
portfolio	FJLGrFBKB3
porto	:BBCB?7B@w
pos	7;S?E.;D8~
pose	JKLKHJIIIg
position	.5<0QAG/~"
position of	FKLD@>A?s<
post	4MN/HOV%b]
post of	KLMEHJHEl7
post office	Ra>9><NE;b
postage	GIHCAFGHBn
postboks	<FDfW@:BCA
postbus	_X6R3)&^HM
postbus 999	Pa=W:61a5G
postfach	Ea5/3."KNo
postfach 99	0[@>?91<-v
postfach 9999	2^A>=@3XaF
postma	7?<a?>Y39O
posto	9B5=UK46<m
posts	LLNGFKLLJd
pot	IJHGFCHIXf
pottery	DGI@EAZS[:
pour	H"GQY<IL7a
pour accord	JKLKHJIIIg
pour la	AFHWEF>;Cf
pour le	a;W:=BV9Z9
pour servir	DFAaDA;[a7
power	Q>=3^8oCDQ
power of	ZA>5aDi:P/
pp	ACd=I8^a85
ppo	gC@HCZCH:7
pps	AZ?LI6[cA>
pr	=FJ:Ta6_PC
pra category	KLMJJFHeIE
practical	JJJHJDDk<?
practice	OA>08r-,e<
practice manager	FKL?HZCDg9
practise	DKCEF=_La8
prado	CC?@?Cm?>A
prairie	U;PZQ>9EOa
prakash	TFDKUbQN?5
prasetyo	EE/G@>jBBU
praxis	j@FCBh3;8'
praxis dr	lDJIDO=E?3
pre	aASQ;gMBD5
precio	@?<<9ZRECa
precision	CFEFCB?Ee_
prefecture	>CfCGE<@:Z
preferred	CDFG^<YC8a
preis	AHEH@DBCFq
prejudice	[LK@H[XEE<
premie	mbB=A@=?<+
premises	K[Ej>GSF?-
premium	~7@8-8=BI(
premium 99	mHJFGCEJCC
premium 999	~BH?<C=H?<
prenom	LYk442JNV(
prepared	LG<]AS:FPU
prepared by	EK;R>Y=ITU
prepared for	AM=ZCS"&Sa
prescott	ILLD^H>Ic;
prescription	UB=ACj>@;B
presence	XH@6Z<lN6?
presence and	MNLJKKeKKI
presence of	aGC>PBe;AL
present	3@KbN=GQSV
presente	B.IS,<_cP3
presente attestation	EHY^IC;[;9
presente en	JIG;GBYYFU
president	MBC8^@VVLL
press	FfKC>H??GV
pressure	<A=Q@o8Z7?
prev	FBG]9CDH>e
preventivo	DEF@Aa9DCa
previous	T?NO:@:DKy
previous owner	HHIHJMCIKi
previous reading	JJMIELMNKg
prezzo	@D?TA4WB?c
price	=?@SIEkA8v
price 99	<?A97Mf?;c
price 999	??EcR9R?9V
price amount	GIJJFTILId
price to	LMMFJLJKCf
price total	KJKKIILMKh
prices	DEI;D:DC>u
prie	BFG;FaPH]5
prie de	FHHAHa6K^:
prijs	?CA???7?=o
prima	[:637U187h
primaria	EE@eG9:a@8
primary	_B^:XG5l8)
primary school	MH^<D6:r</
primer	?]Q?[>V?B3
primera	EHHWDDdCG8
principal	JK04Z4<~H5
principal 999	CFJQMEDHBe
print	KI?:85a=Rj
printed	@C?=I_;UMb
printed 99	FGBGFc<ZDK
prior	dXGMCAYGDO
prior year	IdMHLNFLLG
priscilla	]CE;@OZA[?
private	^T;9R4*?Zd
private bag	fKKC:C?D;^
prix	CDEDAHBHDm
priya	BAF^a?;>^6
prn	JJ_GK<6TaA
problem	GKIHFBBZHf
procedure	bJKHLaEKG:
processed	q>IF]9DJ?6
processed 99	kKLLH<JLK=
processing	EFI;iX;=8Y
produced	FKfF^B:GI@
product	BDDUWIBD;k
prof	&2%)(T"~Q3
profesional	BEEABC8cCY
profession	?kg2A=F981
professional	VEU98PVCVM
professor	AHG:AaXc7E
profit	<QG[]G9>7R
program	NaB>N6EnP7
programme	@E@=CR5v56
project	DDH9?C8VQo
promemoria	HJEIKhGIH@
promise to	JLMFaGG]I9
proof	a=WD9<<7Rc
proof of	a<XD9;95Sa
prop	CaG=]6=B:[
proper	JMN]I^DYA5
properties	LNOiENJNL9
property	BH8~>187G3
property 99	T9KgGHAJAJ
property address	KHHoPGEHB2
property and	PML]<G^IIC
property care	DDDYH86=i;
property damage	dNOMLMJNME
property no	K8JjIKLMIA
property owner	HDCnFG?IF7
property tax	FgKYDHDJB4
propiedad	FA>fDF4FFU
proposal	_CB6?8:W4k
proposer	kJAGF?9H?T
proprietaire	7=7Y<3036}
proprietaire du	CE@]FF?BAe
proprietor	DQ@e=>D8TS
prosper	JNOGDLHLEg
prosser	EJI[DV]Y24
protea	aFG?GW4>=_
protected	PTKdMJMKG8
protection	hAQQR<7LKK
prov	G_@GHaBEB<
provided that	JMNILKPKFe
provident	6D@?GB8Cx5
provident fund	;ECA8E<Eu;
provider	i=C:Lp/;@/
provider dr	EKJMGiJKK;
province	M^DTYEX@A9
provincia	=:d><MY>:;
proxy	GK^BEW]CC8
prufen	>?I_a>7F^B
pruitt	XMFgQP<EC0
pt	9=7<Xg,HC]
pte	RBDY;aAINL
pte ltd	SCGZ;YDJOO
ptfe	LKMKGKMNJf
pty	M:FKL@VUaH
pty ltd	M:FKL@VUaH
pu	HJeFIHFHH@
public	:[AMM7dY2I
puede	PA>3=T@Y_J
puerta	8><U9V-_;Y
pugh	?OB9@[8<aU
pump	>FAeB4<B@g
pune	EaXTJT-PLA
pune 999999	LTWEOQ5VBV
puo	]B?S<Za7A.
pupil	CC>=D52~6-
purchase of	LNMg>LCKIC
purchased	_HFEBA>CCf
purchaser	EAEe>@^C>>
pure	ECE=;_8CC_
purpose	AI8OaXg<M9
put	4>OOD<=_"n
put it	JMMBHAHDIl
put on	JKLEI=?mD7
put the	ILKQGB>?Bo
pvt	G?XL:H9@^[
pvt ltd	H>XL:F8@^a
qte	JJLKHJKIHf
qte ht	JJLKHJKIHf
qty	FPGGDVFIGy
qty description	LMMMJDLNKf
qty item	LLMLJKKNLh
qty ltem	IJHJFEGJJg
qty rate	DbIB:=EDQX
qualified	JZIEJE?hEA
quality	HFGIAC::t;
quantity	GGGHCGGJHn
quarry	<>@aV4N:aN
quarterly	FJK@ZFfJF:
quattro	IKJYER:GJZ
quay	2=E1P0>LRt
que	Y#"a/G^bT9
que conste	IIG[H@9VE[
que de	CJG^E[;:[9
que eleve	JKIGJH>n5>
que en	IKJEIHhEF=
que la	=A<QA9lQ<@
que le	FJECJGcUF<
que votre	DJKAI>YdG;
que vous	[DFmD>45=2
queries please	LMOMKKKNGh
queries to	NKML]KG^P9
questions	QXNBP[UIK5
quiambao	LJGGGJaHa9
quintanilla	_E?A[UQ>@5
quintero	Ga;iFAAEE5
quiroga	SeFE;Z==E9
quispe	M;GVgEH9:A
quittance	CGF<[DADDg
quittance de	LMMCMMKMLe
quoc	DFDV?FBD@l
quoc bao	HIFXBHDJCd
quota	:g4=b1.D^*
quotation	KCK<?9GG?r
quote	KDZ5;:Y>3n
qureshi	@ZKRGI3^=P
r99	eDIU<Xa>4.
r999	Q>9B@9T?Aa
r9ad	JXLH]aDFF:
ra	I;>X(Z"I,k
rabies	@C<EF1;DDz
rademacher	6;><@^V1:U
rafael	EB]QbU<?@4
raghunathan	H^KAbCBDO9
rahman	V^NFJF[JU8
rahmen	:@BBR9pD<.
rail	HNMMJLLKLf
raison	I_HJKHC6c>
ramesh	CG_AeDBH@C
ramon	CH@THb6ZHO
ran	ZKJEFa>?X6
rand	^UKEaFDFR8
randy	FJMKDHHMDi
rang	HLLaE^CZE/
rania	CEaBES8aAK
rank	KLCGLFkFFB
rata	;h7>j40G;-
rate	*G<Py6*8gV
rate 99	:=E7m<6CR[
rate 999	B>JhLCFJSD
rate amount	ASHA69DEVh
rate commission	?GMJ:KIM?o
rate of	?[F9sFAD61
rate rm9	NNMNLMMMMd
rates	N>KkTIBJD@
rather	EHJ6=L?]:n
rather not	LMNAGIIUEf
ray	><<N4p6:5W
raymond	a?;=L1OY[B
razali	HLLHKNYFa8
rc	BHEJEEFGCo
rd	DUMFEGQ<@^
rd 99	LKNJIHGNMf
re	:;TV<eZ;2Z
re 99	KKKLI;ILHh
re your	EKIhWW@==;
re9ationship	CJHBBDTIg9
reach	8CDL:d_2UK
reached	=DA2WH.j3_
reached us	FIL8[HBE<i
read	LA?Q;Qd]AB
read the	>HFX>HnAS(
read this	MNNdXIDKJ=
reading	7>@B3/;a4~
ready	P;AQ7k'L2U
real	9^bc@C3;8B
real estate	G]HjJE@ID2
realty	:EFf=>9C>a
rear	?FEVA=FGDj
reason	VS5YECJZd&
reason for	CU=aA@2a_:
rec	XCF>7=]Z<J
receipt	DGKAJ8BD2~
receipt 9999	GGJE=<GIFt
receipt date	[cLDEILLF8
receipt for	@AC78K[@@u
receipt no	RZ@1.7;c8^
receipts	XCE2=:;>gQ
receive	RLDFV@OPi3
receive the	UHJB<FSYWM
received	JXH?QI:?;k
received 99	HGJJ?QF=Eo
received 999	FEH4[AHHDf
received by	LaUB<5L6J_
received from	83>a<16SDl
received with	UFI;:DADCo
receiver	BF;Da@ABF[
receives	DHKGC@^Ge<
recelpt	DFEAfKBIAN
recelved	]KJE?8CGAg
recent	CDa<C^]AO8
reception	ADCHA]:7Z^
rechnung	T,8-.NF/"s
rechnung 9999	6BD@A^WA?Q
rechnung nr	9@E=DE8@5u
rechnungsbetrag	a1964Q'8-i
rechnungsbetrag 999	^@FAAc6C>E
rechnungssumme	BCHG=AAIBm
rechtsanwaltin	@AJBJDkC=K
rechtsbehelfsbelehrung	A=GFFC5c@X
recibe	BFD[iB;ED4
recibi	=@?@^=3?]U
recibido	VGEB[C7FDa
recibo	132XS7K9Xa
recibo de	8>=<Y?TB>a
recipient name	JhJKDIGLJA
reclamacion	EIHCEGm?C<
recommandee	AD<Xb>a7=2
recommend	TGGbaT;W;1
recommendation	XHBVAR3Ia5
record	A^FM?ka8J"
record of	ZPSCD<a=W.
recorded	IB:_L[_65:
records	TZ<DFbX?2M
records show	=DH99[5D?q
recover	JMNI:MJNFh
recover the	JMNI:MJNFg
recovered	HKOG?QNNHi
recoveries	CHLC5GCK?s
recoveries ltd	CHLC5GCK?s
recovery	DKLAD>E?[i
recruitment	EFE@C@7ChT
rectory	DKKDF>GKHp
recu	M0+I4+"]ac
recu 999	@?@BAG>;a]
red	aBJFTU1<9a
reddy	D@Fg=F?^S1
redeem	JHFEpACHE4
reduced	MJMHYMeNL6
reduced to	JKMHMNfOM;
redwood	IIMWYJ]LI8
ree	CEoAA=ACAA
ref	:Z=9WSq+BG
ref by	MMJLNgGKJ@
ref no	THJaaHCWG5
refer	hOJCNRQD>>
referee	GIJ=D<<bWT
reference	(a5aWF7aQD
references	P[ALF=6>hA
referencia	FHFGAYIKIf
referred by	@@D@?eNC?U
referring	UKMIKdEMKE
refund	6n=3PFK<._
refund 999	IeJKILGKFC
refund of	BaGCEECEDe
reg	WGCA;GGEGq
regarding	IPLJNeOJF@
regd	JFFVdRJC>A
region	DJUAH?IT?f
regional	:[FR:JZHGO
register	.5OPO5^G:]
register of	FHCbDDT:DU
registered	8PHae4O?*a
registered holder	ELM?mM;EJ;
registered keeper	KHD>FD8GGq
registered owner	BACaBI7GGi
registering	GBAEKJBDIm
registrar	297OM5}e*/
registrar of	CG4AF8p;@W
registrars	CGI=sG=C>3
registration	AED<1,j39s
registration 99	CH@HJ9m?DV
registration certificate	:>eA?:V>>U
registration mark	cIGFID:FF]
registration no	JZ(5@@e?;a
registration number	B[EAE6T8Cd
registration of	JJZGJDMCa<
registro	5QUT0.eU4:
registro civil	GANEFDfDI?
registro de	GA[_FF.FGX
registry	6:Sj7HZ15Q
registry of	HJ[]GDNDF<
registry office	JJ=HKBq@I=
regn	F;8=@@A?Au
regn no	JD@DEHKFFg
regular	AAG?TCdEg1
regular 99	G?LL>HHMkB
regulation	DEHDOGfIQH
reid	=R@:@<UFcM
reimbursement	YDF9UU=Ck*
rekening	k8=582142^
relation	SAaa<KT67C
relationship	lA27RTVKT&
relationship to	RJ;EJRcHGI
relative	HML[KiEGG:
release	HHDlY?3AX8
releve	T;>Bj@;5FM
releve est	[FDHfEFC@5
relieving	JKMJKJFIf=
religion	CE;?F9Xk=6
remedios	R>3:bS]L>9
remember	>II=dW>AY@
remettre	@EY>EC5iU0
reminder	[DI:?]P?:Z
reminders	JKNJH<VLIg
remis	AGCBe[X;<3
remit	EDEGkFAGC?
remittance	?IFD3E[HSg
remittance advice	HKMJ;KIMGn
removal	HLIEIFDICg
remove	MIJVDY9C>a
ren	dFEIFFWID?
renault	@C<FAA3B:u
renew	SY6=D35bNU
renew before	UFIGF>E^W;
renewal	qWEHAB8E<J
renewal notice	aaH?DG:LEE
renewal premium	iINIIKJMK@
rent	039~=*55"L
rent 99	JJJoLIFJH1
rent 999	CCEkJF=GCO
rent for	FIJiCA:C=W
rent is	LMNjHLEKK9
rent of	EEJq9H<CBI
rent receipt	DBHi5FDHDN
renta	Ma?YB>4AEU
rental	NAD_M<ND?Z
rental agreement	GIJX@G=JFe
rente	9BFFXB<GgH
rented	HGHXED@j?8
rented the	KLM@IFDlA=
rents	I^K7@H>JHh
renzo	AAA8:37aDk
rep	3<FU+HQ=dQ
rep9rt	YDBP@PE7h.
repaid	JLLWgLEKI5
repair	JL@OJ=/7/t
repairs	LKL]MJ[IF;
repayments	GKLBiKDID=
repeat	KMNCMlGDI8
replace	MEFaA>5@V[
replaced	BG>?DV?@:m
replacement	WED><XKA?f
reply	Q[C^V6]UN#
reply to	WKI=a@ZEW7
report	SA3a-VLW^9
report from	aLL_IC<GAF
report of	iEF;=<e;<<
report on	GWKeIX>EE/
report to	JFA;B56M|%
reported	BZB7LY]NU:
representante	@a=A]=6[C8
representative	MO>Ca7i@U*
represente	DCABHHe>AU
represente par	DCABHHe>AU
repubblica	FBkKJ<9FCA
repubblica italiana	FBkKJ<9FCA
republic	AMuS?2R+EB
republic of	:<tW;8X.7F
republica	FFfGEV=CF7
republika	LMgKJHFKK<
republique	6Qu5:7IQ15
republique francaise	:Vj>?=R:7B
request	JC?DKR]>p;
request for	GRIS>CaBe8
request of	@GC?Q_Z;XJ
request you	JLLEICIIg>
requested	[EE^O_PPD.
requested by	OKKZZ^ECE9
required by	OIMOILgLFD
requirements	TOXDKAFeB=
rernarks	CD^_GH8_8+
res	?>;8::j[ID
rescue	HLLAH>hFFN
reserve	UC?e@F=EaA
residence	@:wCL0a/3K
residency	GGeVEFUBA<
resident	2_pM/DT5&B
resident permit	IH;BJLBIIj
residente	=?W;>6j[@+
residential	;4D|5H4LBD
residents	JFJr@B:DAG
residenza	JFkJK:6FG@
resolution	IKL?EGmAB8
resources	9CF;B78K~6
respect of	IEIYFFB<Fh
respondent	LLLFLLeJIA
responsable	>]=EA_7a/P
responsibility	RIFDaQ9a@H
responsible	@<AGIRl>8O
responsible for	=@EKQPaB<V
responsible party	FGGF>NgIG:
rest	4<JF8_V,:a
rest and	MNNFLdFJJE
restaurant	DGEIFEIKGo
reste	a:;2>YUC5N
resturlaub	AHIFDCBAm5
result	IW=V?jGVB:
resultado	Bb=DDP;HET
results	GHGBEYBg?M
retention	HMNHAKIKFg
retire	>EID@E>EhU
retired	=IFZGaQA;O
retirement	.ZA1_0-;qL
reto	c4=5O)c-/E
retraite	?D>EBFBEo5
return	GaR2QNPTDA
return for	VULFIJaMK;
return it	?DH=_[XN4G
return one	MNOGKKJKJg
return the	OIFBVUQaN,
return to	[@g>=EC3]6
return with	G[NHdJEKBA
returnable	MMLNMLMNMf
returned	1:;KIO9:Kt
returning	FBi@?>PDDJ
rev	STn0?1@>UJ
revenu	AdEHFIFG[8
revenue	4~aF41(6(6
revenue customs	GpHFHFBG?9
revenue department	D6k[G@5AA=
revenue service	IkJKJKGLJB
review	P8<gPbVF["
reviewed	GKLIPdHHGJ
revision	<DCc:a:@?E
reyes	?JA;KU]e:;
rh	?EZDAgCF??
rh 99	ILINJJMNLe
ria	BA;><=<d@W
ribera	FKJFH^aHI7
richiesta	IJaEJ_:CHA
rider	WEB?E56>;l
rides	HIIDC?FEDk
ridge	bRBXDL7L5O
ridgefield	IKLLGIKMKj
riding	EGCCE5=9@q
right	LD?Y<nHC[:
rilascia	FH=CHjR?F@
rilascia richiesta	KMKHLeAFLE
ring	H>]Q:QQGKH
ring me	PHHf779[NF
ring the	KMMHKYIcC;
ring us	ZAaX@N;?<T
risks	SNMLKfEIGC
ristorante	GA_DE8?FFb
rit	CCa=8;B==b
riverside	DHERAa6GB[
rk	BAA@EBBFkE
rm	aHFGFIHIE~
rm 99	eGFFEDRJA]
rm 999	eEFFDADI>a
rm tax	MMMNMLNNNe
rm9	JKIKIIKKKu
rm9 99	JKILIIKKKs
rm99	JMJMKKMMLm
rm99 99	KMJMKKMMLm
rmo	LNLLLGMKIh
rn	>C=BBaM2Ua
rnonth	[^G=iD<BQ,
rnonths	CFF?RF_F<P
road pune	IIaIPW8VI@
roads	JKNILMEOMd
robledo	FHBZEDcDF;
rochat	?c@DBE7D@a
rodrigo	a@aC;S;;R4
rohan	fGHSDK?FU8
rohit	LKeKLH:KLQ
role	FaGEEB9DbA
roll	CVPBX>:l>5
roll no	HHBJGB@nC;
rond	vA?>@<8>8,
roof	HGHU=8U<9g
roofing	>@A29<Z?Vh
rooftop	MLOKJLMMGe
room	9?CR)a>RJa
room 99	?DC764VO:n
room 999	>B0L8WSXN]
rooms	?@97835Z[c
roque	FIIGDHPGGg
ror	LKHKIIJLLf
rosa	@@Ye<R6?DE
rosalba	FGDEE9f?;X
rosalind	ZABUObJ<6>
rosario	^;e=6W/BV+
rose	O;54L+WESf
rosemary	DIK<DC>DCn
ross	KMMII<GaHa
roswitha	;>?=C5(;8{
rot	LLHLLJLMMi
rotterdam	^B?8Aa1Wa)
rouge	QGUB^<=ZBM
rounded	KKMKJMMNLh
rounded 99	KKMKJMMNMf
rounding	JKHLJILMKu
rounding adj	JLKMJKMMKf
rounding adjustment	LMKMMLMNMf
route	1OM2WTC('l
route de	EHEJI<EAHm
row	7=HS0A+G@x
roy	JCGD^@Q<@_
royal	KEP<a[EC<O
rp	<@=CT>SA>g
rp 999	>A=GV@7B@m
rr	2@<:VX.=Mn
rr 99	FKMFBIGLCk
rrr	LNHNMLNNMe
rs	BY>XW@91N_
rs 99	N2BU^A@.bR
rs 999	Fc5FU5R>&^
rs 9o	G^H@^[EK>7
rt	7;c:PUE82T
rt 99	EGBI^E8HDa
rt rw	BCfEC=QAC;
ruben	:?>m87J24U
ruckfragen	7S?b<4-_[7
rue	OVPU/KKEOG
rue des	XIFV--OP[?
ruiz	99>4,IZM3q
rukhsana	bJTWC=ZB>1
rule	?XUW6CS@aG
rule 99	C]WB9DXF>Y
rules	GRIAO@p?K8
rules of	LNLKJEfKJ?
run	P69aO^>9TA
running	SHIADM:Eaa
runs	dNK@AUCDBM
rupees	>SA@J8QTZW
rural	DGJDZEAICd
rut	CFABCB;aE_
rut 99	CFABCB;aE_
ruta	GKH?HD1<d[
rw	;>c@Y8M=<M
rx	U>6:;yF:40
ry	+?I@5Dk9<4
sa	J;Y9UF4>Pe
sabine	XU>:??i42I
sacco	FIKG:J^IWR
sacha	KHEaJGbDG7
safe	IR<_aW,MG5
safely	IHJBCBCfEQ
safety	U>AC750fOc
sahyadri	HJaGXT:JWH
said	@D@YbVaE8:
saint	S5L091WWZP
sala	AFA;F87aBd
salaris	HGG<HH=Cm:
salary	4CR3I3*3~+
salary 99	D@GIFFFJo5
salary 999	IAHHEDDIm<
salary is	FGIA;B;:v<
saldo	<]:Cr=:F<-
sale	8:Xf)4M=4q
sale 999	LJNEHJGLJk
sale deed	JIEoBJ>IF8
salem	IXYJJbBIH8
sales	CQGQCBEFUs
sales final	NMLNHKGNMj
sales receipt	JMOMJKHMMe
sales tax	IILJFJJNKl
salesman	BfG?:6BBVU
salesperson	HHIGDGFKEs
salida	DG?FA[<^EO
salle	DCGADG9YCh
saltmarsh	HFJ;g?BECQ
salud	SG@BEm;>F:
saludo	aHF??@a>B5
salutations	>EDYE@Vc>5
salutations distinguees	?FEZGCX]@9
saluti	aFEb=7UAE4
salvatore	HF;CG6hGFR
same	QAFVcPR=3K
samir	AAE>;8aBE]
samira	B@dDG;/W:V
sample	7Ux6BH-87E
san	,QP'dEQQ0V
san francisco	LJLJdIJLX;
san marco	LKLLHEIMLe
san roque	FIIGDHPGGg
san telmo	BeCG:@I_B5
sandra	h@@7T/,]9R
sandra kay	aKMGaILLG;
sandton	KHMJfJFLDB
sanitaria	@BYCEo6<@6
sanitario	DEAEFl;DD=
sanne	_B?eF[:58/
sans	U?<7AXa_R'
sant	mCG7?;>C[6
santa	A?>_93O7<e
saoirse	EG^KKUaDE7
sara	^DBY:0a:@B
sarl	:ADX?C^=XJ
saskia	CGE@C=_=4a
sat	6<6W6L)-Os
sat 99	BED<A<;??|
sat april	JKKFKLIHDh
saturday	9AA5AFPWZc
savanna	HHIC>EaEc2
savannah	DDH_dCAGT5
save	JGKIEWCHDe
saver	aE[HZ@<@E;
savings	TV:A~5?:#<
savings account	JLNKiKHLHC
saw	@HE;>d^@U:
say	3@WH/;d0ZX
says	9Ca/:E9Ub[
sc	NDLBW:STh/
sc 9999	IKKJY:YIa6
scadenza	[dR(_)P:7)
scaffold	KJL>JIGK@m
scale	BHSDA=BTDj
scan	FKEJIkEHG>
schaden	kAGHG@=EE>
schedule	kC?MIGNAK>
schedule of	]MJaJGHMG9
scheme	Y>E-O=M>_]
schicken	SCHFIB<EaP
schlussel	>@B^DW4=UO
schnell	?DDEU@8E>k
schon	;>D;C2Q96q
school	23I"95@~X=
school district	IPHIJN9]a@
school fees	HBLGUJaEA<
schreiben	O*Y<@8_/NT
schreiben wurde	Y=CFGBW<7Z
schriftlich	Z9?7C9f4OE
science	?@<>C9,|O2
scolaire	9<=;@>WfRE
scolaire 9999	HIHIKHA^Z;
scope	KMMBJJNKIe
screen	HLKGJe?QHL
scuola	HJG]GQ9^I9
sd	;A]A9:b@MS
sd 99999	DJNMDLKNFe
sdn	NJIJOHHJRg
sdn bhd	OJJJPHHJSh
se	19aY2PFOMG
se expide	ILI_KaA<IC
sea	;WO9@]6N[A
seal	R:*CK1uU,@
sean	IIJIHUaI^2
season	AGIDD<BCAs
seat	UA?B=59a<g
seat 99	HHDEE?ADBk
seats	NHFEF;>CEr
sec	_Y?FL@R]>4
second	'BZWE@PaY:
second half	HLMEHYB]]2
secondary	CGOEE>:s??
secondary school	IKFHIDAkEC
secret	MLNLeNRNM;
secretaria	GHGZE?6S@c
secretario	:<b>=:Va?1
secretaris	DGG=FF7qA2
secretary	p9F[_7O:.3
section	MPaO>QNM]5
securities	IJNGgJRMI@
security	8ad[/4<<U?
security benefits	GdMIDKKLBE
security deposit	HEGi@G=IDW
security number	IiJLKLHMHE
sede	HHEhEF>FJA
see	@]DF[aH<J@
see instructions	JiKLHKIMJE
see the	QYMHhVAHA6
see you	<CF0Zj59-^
seed	DK[HgDCHC2
seen	6>9]Ha%M,a
seen again	HLH[K:GKJa
seen by	CHC@=b;XAT
segunda	GIIZFGaFI;
segundo	Aa_>><E;>U
seguros	y978/--86I
sehr	HKIB*-TFS]
sehr geehrte	JJKA&2a@K[
sei	FFUVCKc@D;
sein	E[FFT@<EDY
seit	H-KSD]L()Z
seit 99	?GGDTaaEF6
seit dem	_HIKWH8E?U
seite	5@B@aK2?aJ
seite von	HKKJa]GKI;
sejour	AEeGGIAF=V
selamawit	HHKCE@>P>l
selangor	LLKMLKMMLm
selbstbeteiligung	iHJHFDCIE>
self	aJOF-b89OF
self 99	aKaKIA<IFB
sell	CHI?e7a@8R
sell the	KMNEGBTIBg
seller	6=@eTP+>7d
sello	:B::<VPU]P
sem	A?=<R80y6.
semaine	IHEGJIV7bW
semester	DGADD=>p?=
send	XW5^RV5T%O
send the	NHGPU5;a4V
send us	[[G2<V9LSJ
senden	4aC?E<k6/0
sender	=;@7e7^@5R
sender signature	KLJKHGJKLf
sending	^FJ8V^9=4S
senior	NA?::;O^iF
senora	BFE9CaXTBL
sent	L;KZ9VX<=^
sent to	Q>SPKUf9+H
senza	CADV7:+@El
sep	=TPPT]<@7Y
sep 9999	AXSURa>@8F
sept	>@Y2PJZ:TR
sept 9999	GIFDZWaHN8
september	=R6X0PInX0
september 99	FGHcWR[>=6
september 9999	=LAQ%CTabD
september the	G]MFGGEH;a
september you	JLMCKH=HBo
septembre	>>>aD@K=eO
septembre 9999	>>>aD@K=eO
ser	FHGBFFgHHH
sera	:@Bx;=G8:/
serial	:9C8?:SRKq
series	CD<FEa?QH]
serv	?HLKGHMMXd
serve you	JKNZWJ^MJ:
served	CGCJU6bBUH
served by	DIECX:ZF@]
service	US@MJI=G;i
service 99	UNFD?Q;H[Z
service 999	f@C[?:DI=O
service address	IGLG<HLNLs
service charge	BCIoRBBI4N
service date	jLLJF?GMJ?
service des	BcADCE7BBY
service fee	=CH>gDAG=[
service is	LMMKJIINLe
services	Q(WMIIM9S[
services ltd	YHLKIKDKd:
servicing	gLNHPILKI8
servicio	=C;B=^4@Ak
servicio tecnico	HHGIGB?HIh
servir	DFAaDA;[a7
servir et	DFAaDA;[a7
ses	L]ZCEa>6<8
sesay	JMKCiBXEA7
session	HFGEaFEdC;
sessions	?CD?5W^?SR
sesso	C]YEE[7A=;
set forth	NNOHLNgNMJ
settle	8BHTE?YC4h
settled	aYJ?KT9BOJ
settlement	hZ>aJ5.=V4
seven	;AB70PZMJi
seven days	FKJ?AKVHAf
seventy	KMNCWJHKFe
severance	FIMEBLHKj<
sex	6:y<=eU15>
sex 99	CFfFFe@FE4
sex date	GIiHJ<YHG7
sex female	@DJGH<k@DS
sex male	EGaGK9VBEU
sex mn	MLNML:LNMh
sex sexe	HJhLJFDIJB
sexe	??kAA>T9<F
sexo	1Yh::KW67*
sgst	JCMHHIMNFn
sgst 999	MFNMMKMNLd
shabnam	EJ^GMY>SY3
shall	<APa8Hb;RK
shall be	EGFeB=R@NW
shall pay	GGaTVGXB@4
share	a9:Ku76K^0
share 999	BDHDnIEJD6
share in	LNLf<X<FIB
shared	^F@eC<D@X1
shares	U7:&~353F,
shares held	CHKFjHFK@=
sharjah	DfH@Y[C?W/
sharjah trn	LhMJFYMJH4
sharp	LJMKIJF]d6
shaw	GGJC?B<IZe
she	V;A=H_G[_6
she can	DII9g?:?AV
she does	FLL@aBnD47
she has	[JJ:ab<LR*
she is	BFH6>aGQi?
she should	HJLaaG>S=;
she was	JLLFHcRX:?
she will	MNNFK]K[I<
sheet	496aOf";JV
sheets	EHJBVHBHPe
shen	HJJKHf@IZ;
shield	bIJaYGBIF8
shift	:A<P6J(=uR
ship	CBaA?4?A@i
ship to	GGIGCEFKGp
shipment	MNNMHLMOLe
shipper	IHKI@EGJFm
shipping	DGIC;C@FSr
shira	IKbJK[<DG?
shirt	GHIHD;CGAq
shoe	KKNFSFLJHd
shoes	BFE=A65[hS
shop	P899L:H;Xo
shopping local	MMNNJHMNJe
shore	fFG3<<Z^I.
shore street	aHI7??aa=5
short	@CS?RXH]6R
shortage	EEGHZDCac7
shortage of	IGJLLIGMeB
should be	GHE@CJH<Xg
should not	IMKFK@B]f6
should take	KLLdCNATI@
should you	HNNJCJHKGj
show	UE=B,a=@Cl
show it	dLGKHB[HE:
show that	CFJ<=N:UAp
show the	FJLOEDBLEi
shower	JMNbE[IJI5
shown	Va_JJM9K?D
shows	>V>P6n/42c
shri	@Z]F89-d7T
si	"/GUBbaW"B
si certifica	ILGGJk;BKE
si rilascia	FH=CHjR?F@
si vous	CIJgHC<WC:
sich	R)2JB0"VUo
sick	<JA96mE9h9
sick pay	LXMLKdHJH:
siddiqui	FDYSAB7S@]
side	>?;O4Zj0QH
side may	LNNOJHdJG>
sides	GHHGCi;G?M
sie	ZUK:FOCWCH
sie am	?EHGE;5YY]
sie an	?@G@EW8l>/
sie bitte	WFGCSe6<[-
sie den	5a?Y^Z'0-T
sie die	P_Aa@;+<TF
sie haben	<B_IIB8Z<X
sie mir	X6>8B7P-YZ
sie sich	8<D>S;08Vm
sie uns	aaD=@[.;6H
siew	^A==?aa>3>
sig	a0*RUi:H*>
sig ra	Q92^2N"P5_
sign	AEOCmF>RMF
sign and	CDH8OBBa]O
sign the	8MDMO4NURX
signatory	RLLFdLIMGE
signature	M.aFYGSAHK
signature date	>I>a?aA;TO
signature du	@AaA<C8]<X
signature of	X@ZPN@Q:LG
signature required	LMJMd[HIJ;
signatures	DECXhC<D>H
signed	J;3NEMzVH3
signed by	ALASMJb<ER
signed for	TED79I^P_@
signer	GHIOfHB[G6
signing	VIJZDATF6^
signora	=IHeE>;BFW
sigriður	FE>AI[;De;
silk	HHQCC?@IFl
silke	@EHEDk9ICE
silver	JB@J=5a=7k
silvio	IKIADF7CGk
simone	<?C3<9@Y3p
simple	_HIfFD9GF:
sin	M2-XMNXQW8
since	4:XMbbK>a0
since 99	KHaGPS0B[N
since 9999	9?W8_]A;7M
since september	FII>Z<:aa7
since the	FKHhFP>@=K
since you	JLMEa[aG?1
sincerely	L9EWHTS_W0
sinclair	fGGV8XNA;1
sind	a(9aU#7OQK
sinds	W??5<O/9Z]
sinead	FHLEJ<WFYV
sing	YC=UA=^<a2
singapore	OEbWYD:JCC
singh	<@e;TPYND8
single	P^MaL8];L1
sink	NNOIMKMMMd
sinking	CHMlDIHKG9
sinking fund	CHMlDIHKG9
siobhan	4=FTF_a5>P
sione	SKIFJI>KHe
sipho	dC==>9L7Ld
sir	]U><D*%YZY
sir or	DIK=EB@UDi
sister	e8L2PPX=8Q
site	F9?lCC/JHY
site by	JLLcKTEIH;
siti	YFBECA]G]9
sitting	GIGGDT>A<f
siu	EF^XVV<;B@
six	L:Z4I=aTa<
six months	ZGG7;<c;aA
size	CAKG4UJTG^
sjoerd	597a82+cY8
sjors	CCE?B>=AAr
sk	HfOZ9;3A:<
skills	KMKIKHBhF?
skin	FIEGGgCGFM
skip	KJK;DFEGEk
sl	R<a><FGL5^
sleep	EHIFFkABW9
sleutel	?BCVA=_88U
slip	:3J,.+KgpO
slot	IIKj=GFJE>
slow	FHJaF9@EBU
sm	GBBHIQ3GCo
small	?<<(KYVQRV
smile	CKJG=YHF>e
smt	J?<aL:XQTK
sneek	CDD<CCZe>C
sneha	MMfVML7MMK
so	LOJWS^H(FQ
so much	FHL<a<==7l
so please	RNOISHaLJ<
so that	9VENS_D-VO
so the	LONHLGBJIf
soc	aZHJHIEJD9
social	CrE/"?JNMS
social domestic	fMLMMLEKKD
social security	7ma:292@a2
sociale	Xg:FD=<?EE
society	e6=gp23."?
society is	gJMCZI=HA8
socio	=ABEe@?HCR
sofort	>>CAE>^:6f
sofort ohne	JHKJJEILEd
soft	JKFLJiBHGA
software	FLKFHESGk=
software engineer	HGKIJGEHj>
sohn	/;<2>bS3XV
sohnes	4?D;E[-44t
solar	ABHO:@[C4h
solar ltd	HEJ>?EaI9]
solberg	bGQGaC>@?:
sold	JFFBBHMHA}
sold are	LLKMMLMNMi
sold as	JMNIHKILJe
sold to	EIHDGB<HEm
solde	<@FY?C8=eL
solene	V?<V;XK44a
solheim	JMHGJIHIJi
solicitante	Ba3aCCWDF1
solicitor	BHIa[@cA2A
solicitors	/>DMX0~6'"
solicitud	?=W:aA.><e
solicitud de	BE[C^C6A@W
solidaritatszuschlag	?rFDU=;C71
soll	5>EaE7Z70a
sollten	E[IEHC<B?c
some	GCT6B=PTMf
somebody	O@CpOP?I['
somebody to	JMNcK[FFA<
somme	ADC6a=R@@T
son	L4XIIdY<6I
son 99	]F^CW<ODA9
son bhd	MMLMLLMNMf
son of	IF_ZSFQAE;
sons	AZFT>;OCZQ
soon	_HH;AVOE@X
sorry	bCDNGB+*]a
sorry to	bGITS444i5
sorry we	JNNIIDHKHf
sottoscritto	EB?T@Vd9D5
soup	MNNFLHKKKf
sources	ILLEEKdGVF
sous	7@MW@BZ97a
soussigne	>C?:AVXM]I
soussignee	EF@aFA3j7>
south	?WKY97K;Rc
southern	Z:c>LJ9@2[
southern cross	[B[BT?DE6T
sowerby	KMM[DFCId9
sowie	BBIHaAhA;5
sp	=e434,6FeD
sp99	DHGIGa_KI<
spanish	HKIGFa@d81
spare	CKI;HO6??p
spare key	FML<J;9ABq
sparkasse	KU>[9OKY*J
speak	:ZCERUD<OZ
speak to	@aJLV8N@VO
specialist	_IQMEaDJB7
species	DFBGHH@HGj
specimen	=Di@]V6@>6
speech	GHHIE^QZC<
spend	LML[[GSJK9
spese	:?BV73Z>Ba
spett	348-iTI26N
spett le	348-iTI26N
spinning	AGH??A9Fr<
spinning mills	DIKFBJEKdO
spoken	JLMWJ<AcDH
sponsor	E>j?AR.;SX
sport	FFY>G=5k=6
sports	DJJEBYBFAh
spouse	pVJ8MCI8<E
spring	=CAI;J9e6b
sr	GIEHFc@YGe
sri	9>4Pi2XNGQ
srisuwan	GILKIDF>Dk
ss	@N~=8B2;D?
ssa	:;,+<a__:'
ssn	F[T?;NO@c-
st	8OODSeVB1Q
st apt	VRBaL?UCO:
st brendan	CED>?RI[:_
staat	=C?dB:3<<W
staatsangehorigkeit	EHKCH@k?E4
stadt	'-j09)WP-V
stadtbucherei	;?>CDA996s
stadtwerke	=>B[S78@8e
staff	0:W1LP&Mt>
staffing	?BD5[1H:iH
stage	=]B9=GZO9S
stairs	IHDTAB8C?h
stamp	FI7X?V2OcN
stamp duty	^??lKG=HA0
stand	K7N01PX.dI
standard time	gMNMJMLNMD
standesamt	4543<(w)+K
standesbeamtin	DG@CD@l>D9
standing	R=@9N?IRV^
standing charge	MMOJFLMNIf
standing order	DEI.OJ[CZY
stands	ILM<HGXIFe
stanza	aHH<DZGEH<
start	I2ST+"SFb[
start 99	EHGSEE@a:V
start date	N=T]3:W>e9
starting	JFGGa96^KO
starts	FII;B3eA=_
state	BQ^:<NVE]N
state of	ACLIQTg>?R
statement	<C<8~X>H[.
statement date	J<D<kjBG<(
statement for	ADMETdDFZ<
statement is	GBJFiG?IQD
statement of	OY>NbIP])2
statement period	CHJVmHHKC5
statements	XNaGdHOKD4
staten	BIgJGEA?H;
staternent	KWJHhIGKA3
states of	JJdKKHDIJA
station	29]E7DY0Ni
station approach	LJMHIGHLFl
station road	ADbVML5=[C
stato	a=[=@QV==3
stato civile	HD^HJ9^FD@
status	Ufa55Pg6M"
stavros	XaDBX:X:?5
stavros papadakis	YaJEX@<AC;
stay	>;e9*]SW8O
stay with	UHb>EYX>:=
stays	<CDCO.X7Ua
std	:87<8V)A7t
ste	;EEE?D<JAs
steel	S@UQ33697l
stefan	AHJHI=?GCq
steht	2=CYD:c85U
stelle	@GJ<K?fD>U
stempel	?GIEGfABGN
step	LMNJKLJLKd
steps	LGK>ETPDCd
steuerkanzlei	GkJIIH?>A<
steuernummer	ArGFD>=D93
stichting	=??7^<3ba5
still	LHB=@%IW?r
stk	JLLLEJJLHh
stk 99	JLLLEJJLHh
stock	_MI<e@<D>Y
stone	GHJLAEDIFk
stonebridge	DHIaFBU5a>
stop	@?XCRgH@-V
stopped	INMJLcFH^7
storage	ECFKI8=?Lm
store	NZ>J[7O?SJ
storm	FJH8EBW?<n
str	V9Lj<U%P06
str 999	EIHaG^?CF6
straight	BFI;MfAB;[
straight away	GJMDJTJIDi
strand	=D@=f-LR7b
straße	=FHIgQ;GAS
street	JV[^DNP4>K
street address	WeSC?QQG@B
street apt	KKIeIKDLY:
street invoice	MHOKCNNOMg
strom	ABH?WDBG@i
stroud	YBGC:9@X2d
structural	FHJgB;=GCT
stub	JJML@JFMGi
stubbs	EJGUE[M:Ea
student	E@@EI&'~2*
student finance	EBKD<IGrB4
student id	HLGIH<?nBA
student loans	GIJBiFHIG<
student name	KSIKFXFbH9
students	MNMIKFCkB=
studied	KKHJKH?fGF
studio	;89aNeOL4A
study	=>Y:?PTc7L
studying	HEFJFC9cDa
sturen	CEE?aF>gA,
su	(,X2<F|H7F
sua	h=?Z3.)59X
sub	DOJYO;HO]L
sub total	IJJJGJKLJq
subject	HQKOJ0BaSS
subject sample	NacINAGFH6
submitted	aQAXB:8BOX
submitted to	ILLGLDEJJh
subramanian	IKLHcVJJC<
subscriber	kCDB=J@C@U
subscription	>EH18=284~
subtotaal	ABGED>EEEr
subtotal	A?ADFJ@F@~
subtotal 99	ADDIBBEIC{
subtotal 999	ACIGQTEJGg
subtractions	KKOMeMMNM?
sud	1[<A<9T92h
suffering	HMLIIgEFFI
sugar	DDC7@b<<9b
suggest	?CA5XRU6*e
suit	FHGN?@WCAf
sul	DIHfEA5DIQ
sultan	FJFRFAGHGj
sum	}5>8a+)>7a
sum assured	oGIG>HDKC@
sum insured	wCIDBEAI@1
sum of	I9>Fo,41?d
summary amount	KLLMLKMMLg
summe	8?@YST3:5^
summe 99	GKKJZjDFH1
summe 999	@CG^H4?E<f
summer	@FG:@77bPb
summit	^?DdKB:E<F
summons	JLIHKGhJI@
sun	FIG@EDBUFq
sunday	P@@E2TEGCi
sunday 99	JLLGIVG[a7
sunita	CE[FU[;R@N
sunrise	LBAASK9aWC
suo	>FDfD<^>H6
suparman	CF8G_C]YE8
super	;BI_a?@ARJ
superannuation	AJGKBDDKj>
superior	HGHCGEqEC:
superior court	HGHCGEqEC:
supervisor	9@@L36KMpB
supplement	WE>IF^EaS4
supplied	@CC7?8I_Oh
supplied by	HJKFI@BeJO
supplier	PCJ>hEYIA7
supplies	EEaDb@;GBT
supply	=KU5;6AAF~
supply charge	KAN@INLOIk
support	8875]KIU?e
support services	HFKIFJeF@Q
sur	WISMS'-S>W
sur votre	jEFHFGBGA@
suraksha	iHLJFHHMF<
surgeon	SFE>@u;B?A
surgery	0?=07|),C]
surgical	[ICJGQGI;W
surn	UGJA=>9DZ_
surname	8W}07=NP%E
surrender	AFJAhF?IER
surveyor	_FEQEC:GA_
survivor	8?G>VD=DkK
susan	HNLLQIfJG@
susp	HJJIJeHEIB
sve	HMNIIEFLKi
swansea	PLNGGGKLJd
swim	IMMJJUC>k5
swimming	PJJFHIHDHf
sworn	JLGEUChHG;
sycamore	ADJU><J]@a
syed	JIFGEFBIFg
synthetic test	RcEKSNLMM:
system	CPH9<>ACee
systems	CGEYAC<^]I
szabo	^>EX7>R;LH
szczepanski	JMMDKCDjC<
t9	LL2LWa"XFC
t9 99	ZP?A7a4@[-
t9tal	GEEBC;DG<n
ta	MLSA@1>@Ax
tab	IJFHDfEKBO
table	ZAE<AU:QJd
tablet	>DB=@k_9T&
tablets	EJHBFfADVN
tag	Z(*PLYM"5[
tag der	BCIbC4U>AN
tagen	MQ<R/TH.WO
tahun	B>8BAb._AF
tak	JMJJMKGIHg
takaful	jA=C@_=E6E
take	<AFWWVNFaD
take notice	LLL=JLkLJ>
take the	@FYaPP<4^@
taken	T3=>aQ>"ZZ
taken by	YE1=ZX09:X
taken from	BBZ=e:@@VI
taking	BEENAl@AaF
taking any	KMJLLhDMJB
tal	JKCJKHJKLj
talk	F?VP[C^6JF
talk to	OGa?]=ZDY8
taller	bJD>@=3aAI
talleres	aEC?<<b>?I
tallgrass	[FHHiCBG?0
taman	GIILHHILJq
tamang	CGXHI@@Ta;
tamika	KLLcIKXJH;
tamsin	=CI97bXG>]
tan	YVV3UbD;;>
tan wei	VKbADI;KXF
tangan	>;a?>_#^=A
tanggal	=:+?<_ca<-
tanggal 99	AA/DBbf5B3
tanglewood	FJI<dXYCB3
tanner	KCMeLKIMLE
tannery	GGJ@BAZ4]a
tannery yard	MNOJJIMLJd
tanneurs	SAU>FD69cM
tante	@C?<D6Y;;k
tap	AFF[:G;A;i
tape	LJLKHHJNIh
tape 99	LJLKHHJNIf
tarif	aA?@@:9B7d
tariff	HGIHEFGJHj
tariq	AEb<BS;QZ<
tarjeta	[G??<[9?C[
tate	IJIDHJ5Bl?
tax	?~?<7@5ARa
tax 99	CJFE9ABIT~
tax 999	5j:H7B3=r9
tax 9999	GfGCDI?LJL
tax amount	@gIACH>LFR
tax and	IaF5CCCB<a
tax bill	BdGa@HEF>/
tax deducted	AuED=B=E36
tax invoice	JWJJHTKLJh
tax office	?r>9EC7F@D
tax on	FhKEGLAKDK
tax paid	Ai?GDGDJBL
tax rate	DJNKHIHNJg
tax receipt	GnDCGIJKH3
tax return	EoFFEHCH>E
tax to	KhKHLIHLF:
tax withheld	<yBAYA9BL+
tax year	=w?B@F8W83
taxable	HoF@;C?E[?
taxable income	EmIFBFAGR:
taxation	EnBDEE9E>9
taxes	Ue@LD>A>TH
taxi	EHHCaR:??a
taxpayer	@mS>?;-<:Q
tb	GEFGBPAChO
te	VE@3NB[P5Y
te betalen	XY:6:W0TKH
te sturen	CEE?aF>gA,
tea	=BA;Sa3FBk
teacher	>=QB4DVeRC
teachers	@LF@XDYQ;X
teague	HIK9Y^8:5^
team	XV:"ZO"+Dh
tear	EHATDD;YCa
tech	BJJJGMDJGg
tecnico	<>7<<1b];U
teh	EFHKGFHLFm
tehsildar	HKBACFq=D>
tel	PJC=GV?TFd
tel 99	KECHFHPTSf
tel 9999	W:N9ERBX6X
tel 99999	O5a5[a8?SF
tel o9	NMLKKLGLLd
tele	GJgHHFDHF@
telecom	@>G<X@aGAJ
telefon	OdBANS/>6O
telefon 99999	AgJGVFAIA9
telefonisch	@CGeW[4BD1
telefono	??4U:_+<?j
telephone	SPF-3^Od>L
telephone 999	JOLIBHEUHh
tell	F;S_VA-QMP
tell me	KLL]]@<?AS
tell the	HLXHH]]HD9
tell us	6:TH^V*5PX
tell you	HHY_=<;iG6
tells	BGHEDhLU>F
tells me	LLM;JdCDHV
telmo	BeCG:@I_B5
temp	JNMJJ_EH;^
tempat	B?kBA7'b@9
temperature	JLLFJRBeI=
tempo	GJAFD@BHFm
ten	@7bF@["P&[
ten days	GGJ8@QAE=m
ten year	IKKAHDGEDo
tenancy	767~/;,=6:
tenancy agreement	FDDiHJ@IEL
tenancy deposit	EIKpCJDKJ4
tenant	0(7~"/"A'@
tenant name	ICFkEDDIE9
tenant signature	KKKiGLFLJ>
tenants	DGIsCF?ID5
tennis	LMNLLLHLJd
teo	AKDGEU<F][
tercera	GIIZFGaFI;
term	RI@[:BXs&A
term 9999	GCJH@EEeCP
term of	HGJUCIhII:
termin	<GGaEd6=@D
termination	GFKeFJZIT;
termine	=DD>CZa]A0
terms	QCGaMAXG8b
terms of	NIKaFIDI;d
terpstra	234[5K#gZ:
terrace	9<ZTRM5KQT
terrence	HKLHVI[G<a
tes	GS^XHYDKJ9
test	3PW=<p%NLI
test due	IKFHLiFGK<
test name	MNLNNdJMLI
test not	RcEKSNLMM:
testament	5<?/=3~/*F
tested	FHGaGa=UA<
testing	BCTTFA;SWW
tests	GQLIKhEFI6
tevita	HGFDGc;YDN
texas	JJQSH@aVC;
text	D@AQ>7Z6aX
textile	CKIEJZ=Gg6
textiles	ACR?^F[Ga3
tf	GJFKICHIEi
tgl	>@a@?6];>E
tgl lahir	?AaB@9^<@5
th	;BcO:PLM>S
than	FGC<@aPU;_
thandeka	bJJAY9XBM;
thandiwe	@FFb6R3M6a
thandiwe mokoena	CIJZ:A<F?f
thank	ODBRPJ@KGp
thank you	ODBSPK=KGo
thanks	GR>LGC,C[d
thanks for	BFHM9Q<CQl
thanks from	XIL??GIGHe
that	GE<P?LeZ_A
that 999	JNOaLcGIH:
that am	NSEW7B>?Y_
that he	EGF4M_VNa;
that his	JLLGIXaIZ;
that it	DNJU;;a@Ma
that mr	ILKcCPABa7
that mrs	EFKBaI<:@d
that ms	[KLEYSQBW7
that of	JKOlJIHMI3
that our	[LKYBR=<8a
that she	DJK8E^LM:_
that the	EJ<YQBy56J
that there	LMGaLF]GJ<
that this	LIF[GFgEJ6
that was	BJJ:MCaF9d
that we	XDFUgF3IDF
that you	4MKG4=UGnT
that your	W>T>VOMZ[5
the 99	V=YXR]39GC
the 999	JMMeDDHGHM
the 99th	9A[RW1Z=OI
the 9nd	JMM[JD:UE]
the 9st	ZGIfB9>C]=
the 9th	D?DiX8E<RK
the above	MZ)KC[^%DP
the account	MD>0cR_4?@
the agency	EIJfEC[HT2
the agent	KRMiILHLH8
the annual	EKKP?CiA?I
the applicant	BCY9C9bNXD
the attached	PJM[bHED>:
the authority	JKLTKJFJId
the back	^F>BQ'DIaP
the balance	]LMIeHGJF7
the bank	BPH4mAD>>T
the bathroom	KLLhLFFIF:
the best	QID;IPZZPG
the bins	MNNDKEGGJi
the blue	IGK<HCGXH_
the board	>DEQ>:V_OM
the boat	XHK98=RX6c
the boiler	GGLZF<D@Fb
the bond	]JI_AGPJC;
the book	gJJ>B<C==[
the books	HJGDdHODEN
the borrower	GIMBaLEMa<
the box	BOJAM<ZB?_
the car	^>CH465M=l
the card	dEO=;K86:c
the certificate	CKK]EA:VD[
the charge	BGG<AAaCA_
the child	>IXAAFY_;@
the choir	JNNGE<HdER
the civil	LMALMKdGLI
the client	ZGGaA=h?O%
the clinic	KLKDK@BGFk
the club	DJJ@D<jG?I
the committee	FJLVD@=<=h
the company	WVG@U;;DeA
the contract	UHKDRI9IVa
the cost	MKMUGCcZB8
the cottage	LMMZFFBe?7
the county	GIK?HFjHDQ
the court	GGJ?AYrGA1
the customer	GKLFWJ8ADi
the date	IK<MQMk>BJ
the day	0?W@I7_*Ka
the death	dEFUO?4?XC
the december	LNNcJDDHa9
the defendant	JKLBKKjJI@
the degree	KKKCGG<lFC
the delivery	IKL>CImGF9
the deposit	>DEn[>/86V
the desk	FIKAEVVg5>
the door	BEFND6WUNW
the driver	BGT=DU8BBe
the employee	EaIECF]HV;
the enclosed	GCH4UCIAaU
the end	9?EcS:G4Ja
the enduring	KLMJJFHeIE
the envelope	MMNKJEKHLf
the estate	EZK<DGjE?:
the executors	HJMJDKgMGC
the fall	ILKEIDBkE>
the family	8FM<<TZQa@
the father	KMHJK>ReJ>
the fee	CE^99=iY:,
the first	G=?NMA?sFG
the flat	HHIv>D>A;0
the following	[EKQg?QI.H
the front	@GIMHm7TO9
the full	>_I6N@NE7h
the gap	NOOFMHKJKf
the garden	IKJMEA?o=9
the gate	DFbYEU;;=F
the good	EII]C;@;aK
the grant	DIFE_BgA=:
the green	GLM=FBYB@i
the harbour	_LNHIK]IH<
the hearing	KKLCKKeKJK
the hospital	ZF]9AST45U
the house	@G?f?0e[2'
the income	BgFDcDBG=:
the interest	RfNG@KDHKA
the irs	LeMMKMINMH
the key	HIIQB8V7Y[
the kitchen	LNNWNFIHg7
the landlord	FFKZEF9BFe
the last	SCFMAB>Q@j
the late	TLH8a?[?O<
the laundry	KMLdH^CDH2
the lease	KLMmGK9II?
the letter	GLaYIDAE[8
the loan	DHJ3[F=D=l
the market	LMMZQKGEa7
the marriage	WKDHJGkEE?
the meantime	HCMdIaTEF3
the meeting	HaLZCC9Ea>
the minimum	HRKIFKBKHd
the money	[BGPF5352q
the month	DKI>GE;D_a
the monthly	JMOd]NELK;
the mother	JLIFIL]]G:
the name	]iCOR9U4.A
the new	=DHXT92:-r
the next	R_IL>::a4W
the night	BIG9Ad;<WY
the notice	CaCXA]6H<N
the office	;A?T;PKm)H
the old	5>AP1LWFXR
the original	fJaNAE:U@=
the owner	aRL_V[CHF%
the parent	Q_JB;R5KBY
the party	VKNLKGPN<c
the patient	JMLILhEBGE
the payments	JIIB<EaY<M
the person	fP>K7JU8X<
the petitioner	KKKDKKjHH>
the philippines	IHJFFDo>D@
the phone	KMMGEGFJHf
the place	JMNFMaEcF8
the placement	LLLDHIm=;A
the policy	xHJDKF?GE/
the policyholder	dMLMNLFKLE
the port	JJJJJJGILh
the position	FKLD@>A?s<
the post	HJJ>EB_@i4
the power	aKKFaGEHD4
the premium	gLMKIJGMIB
the presence	]GD?PBc;BL
the product	GIMGfJAI@P
the property	EHFwXB0B:?
the public	HKMI[CgHH=
the pupil	FIAFI>6rC<
the rate	G^HCdICI>?
the register	CF5NW=s>C3
the registered	AJK8jHQBBF
the registrar	EG>BD?Mr=;
the rent	FHJi?@PU=D
the renter	LNNLLMINNd
the repair	RNNJ_MULI<
the report	WC>V>ObN:E
the requirements	XIYDEA@dB<
the roof	LMMCFANFKj
the rules	IQJHGCn?==
the said	GHG9hF]OF4
the same	GGIVcLH@8T
the school	=B?1?BK~F"
the second	:XCXPL/fK=
the service	GHLGH>IdWE
the shop	DHHOZ9:K^M
the slip	HJJBFDUfAI
the subscription	JNOEJIGHFi
the sum	U9>Fm,4D(a
the tax	?wA?A@7C:I
the telephone	HMNFIlJAZ.
the tenancy	EKLoDJ@JG?
the tenant	KKLgHJEKJ;
the terms	RKLIGHmLJA
the three	MOO]M^MKJ;
the time	gJAIDUJMT9
the top	VKMaJDBYT<
the treasury	IkJLJKHMJC
the trustees	BIHTA=9a[L
the two	XGIUH<4]YM
the undersigned	RGE>?DlP?H
the vehicle	NFFUbG5FDS
the water	HJK:CTi?8K
the whole	DIIda>6@TH
the will	JLMEJJgHFC
the year	=aGY]@PXS&
their	ACBUK0aK>j
them	J?NVYUQOX4
them and	MMMD_D_GG8
then	LQCOLVTE5Z
theo	HGI>B7P_T[
theory	LKKLLFHf=E
there	@IQS;]IWGJ
there is	<T?P;YRZ/Q
there was	EJMCGi@FFM
thereafter	MNMEMNfNLI
therefore	DNKOEHdTRC
these	dJF8WF_LV1
they	QZDV6*O6Oc
thi	S8ba5C*0GZ
thi bich	QDB?BD??Xe
thiago	GEBDXaaCG5
thibault	eGI@WIFDH=
thierry	AE[^BG@E]7
things	KHI9A:F@<}
think	NCI3A?MXSd
thirty	>CGHX4COEf
this 99th	JKE<UGpEB:
this 9th	JII_RHMYE:
this agreement	FGI]OEeGM?
this amount	WSKO7dMG@E
this bill	RhLDAaCJG7
this card	K:m-Ba"-OQ
this certificate	^J2LXL:a9M
this certifies	IJIEaJ5Ua?
this charge	MKMCHIFHIe
this contract	KKMFdLFLW8
this copy	CE@TF<fEVJ
this date	HKGPeB4FBT
this deed	LLLfIHIHIC
this document	WHZVHD:OFP
this form	Ha6Z8NUPAM
this hospital	LNMLJgHCHC
this information	DOKHLGAKgP
this lease	MMNgKM>LLC
this letter	5F[:aYMESJ
this morning	ILLa@a^B@4
this notice	YZY)95nB66
this office	@A;Q?8]6gA
this paper	aLKIHaDHI9
this period	V:GLk@?J]1
this permit	DEYXD?:>?a
this plan	^ILH[;]GC6
this policy	sJKGEGCKF;
this reference	JMNKLKLLGg
this report	QEHbE5YALM
this return	LdNILLKNK;
this statement	<>BAh[8@SC
this time	DIJ]D>9FeB
this vehicle	OLMJNHENKd
this voucher	FHHCXEGJ:b
this week	GLJ?EVD=Af
this year	X?F6D:?S_T
thomas	K<<Li=PMCI
thomsen	X@@=@P43XY
thornbury	JeN@FJIJDF
those	MWJVV:ZRCF
thousand	6J;Ls3JSO@
thousand three	K^GDaFWJG6
three	<KEJ<[>^TO
three hundred	K^LE_[LLG3
three times	JLLaF^FFI<
three years	?H@=B<=cc2
thrift	DYJAfFBIB=
thrift society	EJJGgGCKE@
through	QNLGR<0M[]
through the	HJFW<88bI]
through your	GL^BEDEHAf
thru	FFbDW<GCHO
thu	<:9a<37Yj>
thu 99	BE<WA=>]YM
thurs	JJLBF7BACs
thursday	Q>aQ0f7F#O
thursday 99	EKKTIh@_@,
thuy	GIFCF@?IHk
ti	GFG7?>9CGq
ticket	6:/4KL'II~
tickets	BCI<SAA;@n
tidewater	BAGEEWAGdF
tiene	WC:9:Wa5<N
tier	j=EB=;7A[7
tierarztpraxis	aEKEF0@F>d
tijd	CFF[EW/<aN
til	4Z3098b]W*
tile	JIIIGCEJHe
till	DGU>U<@B<s
tilleuls	FEFIG;DWEf
timbro	H@hCIM8CG@
time	OD?7ROPTXX
time 99	6=;8SHX>Tl
time 9999	GJHIKGgJJD
time on	ELIF[<>aAR
times	?CaOAj;HD>
timesheet	JLJGHB=CfL
tin	Sa@<T?:BaL
tipo	9YB6Wf)<;O
tirne	WZ>9>JQ>6a
title	CD5zJ8S@I@
title escrow	JHMiBJHLH:
title mr	ZTGJI@]IB<
title number	IIIiHK9HJO
title to	GJHACHiDFR
titled	JLMJPFHeIC
titulaire	48g>c?29Z/
titular	Z31Yh0B85F
tm	;?UY:?SXRD
to	HB@LMIWMTf
to 99	hIFWJC0?WE
to 999	PAB<l4G9OQ
to 9999	CcDK=AVYU0
to 9pm	KLOLJNLOLd
to accept	CKK;aG]GWB
to account	F:JOaGFKXP
to answer	PKIFH[aIE:
to anyone	KMMJDMdLIB
to appeal	F]JBII@Jc<
to appear	FG[?CAjW@1
to apply	JOKAA@MFm9
to be	OT=<Bca/FR
to bring	JKHDFAhY@@
to certify	@GI5DYWWMO
to collect	AGH;SAPA?i
to come	K^MWI?_HC5
to complainant	JMLJKIfLL<
to confirm	NHK>eIZDB?
to contact	bV[FKT;GF=
to date	ULB@YO;C]M
to deliver	IJIHFXDJGf
to do	XZE5FC=MDi
to drive	dKLJILCJJR
to eat	IMLCIcD_A7
to enter	KWMgJIIKH:
to every	D[@GP_CZB7
to exercise	IMMGJDeNF?
to explain	IQMCIGPHe@
to file	L_JED^XHF6
to find	OLMgBZIDG7
to go	BMIPWDT;RR
to have	>JFV;B^:TW
to hear	@IKR[J>3gB
to her	CHG:O8Ze5S
to him	FKJ;[F;a=a
to his	EKKBBYGBi?
to inform	DHIBFD?l;S
to invoice	MMOMLJMOKe
to it	MNKLNLgLJE
to july	CAG^?B[WY2
to june	OEJFXG>B>f
to learn	fJL<TB=EQI
to leave	WIK=CUHe??
to look	aGHa?;T:8K
to march	SLKKHHF<cN
to mr	JGJCD9NlCJ
to mrs	DGDI;=5A[g
to ms	LMMKJBUgD8
to offer	IDFa6<4af4
to our	7CFDPLVY@[
to pay	@IN3Q?W54y
to put	KLMHLQBeJ7
to rent	JMNeMK>MJE
to see	7XCNUc+DLL
to send	GKLUGaEX;F
to ship	HIJJGGHLHi
to sign	>NBUk8IV0<
to somebody	TMNI]GHJa6
to stay	IKb@CbZ==,
to take	JFZ3>_KJOS
to tell	AHZb=?=cJ:
to tenant	JLLdKJFJK;
to the	CKPVJ8TLPV
to us	8RE^eW(3QE
to vote	HJiWDBDEI5
to whom	>EB8aOSUXC
to work	SDRSEWJDh+
to you	cHE?a;?KBR
to your	S?F?O<THYY
tobias	=>7NRSf94K
tochter	+29+:dab/9
tod	TKMGI<a>_=
today	5;?>kn03NP
today and	AHJ>XQQB;a
today you	HJMC?eHIa6
toe	>CS8@<7U@k
told	Q<<J.[Q(gN
told us	VBE181^9aX
tom	CI=3<:S9Kr
tomador	mCDEB;@CBD
tomador del	fEGIEEEJFG
tomas	;/5W8:D>4j
too	7UD+4QXNYV
took	LDBS8?VP^H
tooth	UHKKHcFKJ9
top	H5Yf2(URJE
top flat	HLKfFFDFFI
torrealba	aIIHGHbGG<
torsten	:DE?Fl8a=*
tot	.54,5Y^/Ac
tot 99	4;>8>a^:MI
tota	LLLLILMMLl
tota9	@BHBBTAEAj
totaal	Z3<77[0;1_
totaal 999	B?GDDDCHBn
totai	JIIIFLHKHd
total	RJ?@DA8HO~
total 99	JFBCF<<TUz
total 999	C@91Ga6DCy
total 9999	EJHH?8CHZd
total amount	=]DWQLVF9Q
total charged	MMLJIIGLLf
total charges	KLMKEILMLh
total deductions	GDJKDJGKi>
total deposits	KMONfNNOMC
total due	8=EL3RVG>r
total eur	=AADY;@C=j
total for	HANjGJINK=
total gross	JHKKHKKLeK
total gst	LMNMKNLNMe
total ht	GGHGDEFFCl
total incl	JLKLLDKLJi
total income	GnGIEJDJE=
total of	IJJJlGIRG5
total pagar	EFDD<FFHDr
total payable	ZaF_BFDJA5
total premium	kKMJHJHMJ;
total qty	MLLMLKMMMh
total rm	KLJLKJLMKi
total rs	SVJA?UEL2c
total sales	LMLMLLMNMf
total tax	IiJEHIGJDT
total to	F=L:FIEIAr
total ttc	?DHGD?BCCu
totale	2713.R%83w
totale 999	@BDD;_6FDX
tote	KLeKKHIHK@
tours	BD8ZB::>?l
tous	@DAW>[6<@_
tout	@ED=?@54cb
toute	8a<=>?3@Je
towards	<BD].;WIWX
towards the	KMLj?GAQF=
towers	OHJjBA?ES;
town	Kc2KHEE:S^
town hall	E<<[HA@FEf
toyota	G:66aB.C>r
trabajo	>_T@AT2=CV
trade	FWR0[>:>fE
trading	ORLFMJL<VR
trading llc	Ga[BaBCDZ9
traffic	6B=>EBaGAj
trailer	KLMAJFCIIp
train	JKBJIADIFk
trainee	EIQEIG;9kF
trainer	@D??A97Zj1
training	;56//%[}Z"
tran	a6;RZY0KCK
transaction	BEFTwAIHA3
transactions	CPa[aGFFE6
transcript	=DM<?3Pm8U
transfer	>:6[v5"RPL
transfer certificate	LMHZLH;aKG
transfer of	DHJacH:DF8
transferable	UD9>_<5B>f
transferee	IIKUgHCED8
transferencia	9<89lX2B?P
transferor	IIKUgHCED8
transferred	ILKHLMJMKd
translation	?D4OA6iL=U
transport	*K>..c"X-o
transportes	AFF=B=O7bU
trap	KKLJIFHLJg
trash	MMNiLJDHM=
travel	]7[0QDFL:]
travel insurance	gLLIJEEKE=
travelling	DDKAAZ2Y@_
travelling with	HHDDFN<aCa
tre	ILKC]EdED7
treasurer	;]E_a<<:5E
treasury	BdE@D?9Cb5
treat	MKFDEJMHGd
treatment	*@OB0qbC,M
trees	LIJGJAEKCj
trelawney	UEEAC4Y?>c
tremblay	QVKIHIEaC;
trent	C@IceE@GV-
tres	9=7686SSVc
treviso	DE=DBg>FZ?
trial	DHFaE7j@['
tribunal	BIEBE:sB@D
trillium	KKMLdIKLJ>
trinh	EFKHDEDK@i
trip	QJHED@CGFn
trn	KhMJFXLJH8
trois	X<>=;94WS[
trot	GFG;BXT7@b
trouble	F@IdY?EIEO
truck	GFGCC9aa0T
true	PY55A9l<9S
truly	ZIKUA@:B?e
trust	,8;<cZPDh;
trustee	bDC9S6_RP,
trustees	6DCK43A^nC
trx	EIHMHGHMHi
try	EIJ<G@<Ua[
ts	KQEEBdAG;P
tsa	?AHCEFBEQl
tse	HIIb<YEEDM
tt	GHkFFIDEF?
ttc	I7<556X44y
ttc 99	HKKLLJKJId
ttc 999	RAGEB?@BAr
tu	DSC]gA@DG1
tue	=B@<?,5WeY
tuesday	9??9IaN^a=
tuesday 99	GKKX@^9R6V
tuesday to	MMNGLiJIH<
tuilagi	UHLGIKILJd
tuition	;?B:.>9t4Q
tuition fee	G@JH;GJpE3
tullio	CIFYA5=^EW
tully	GJJZEF?Gk/
tulsa	@JKaDX<IAV
tunde	EEEBdP@WAF
tuning	JGLCFDHKGi
tur	]BQ?>8.k=.
tutor	E@GC;Bk^44
tv	d>792U5;>X
tva	8=>A=?:A<{
tva 99	CDHHDFFFCp
twee	4<b3<6.a5S
twelve	CZYGVASQ<J
twenty	BCEE76KcU]
twice	AEFOWkF8_#
twice day	KLLGKiHGG:
two	F;HNSNGP[Q
two days	<HHN<]K;aJ
two hundred	IIKXbI9FZ@
two of	]IK?HB:Qa:
two thousand	IJEBYGaWB9
two weeks	JMKEJbWPD<
two years	EIKaDU:R<W
tx	BBPf>A:GMY
tx 99999	EDSgCC=JPJ
ty	<?n9Q76>;V
type	KBf?^FA;QN
type of	RFbBS@TCT;
tyrell	D;fQ;;aBM.
tyres	GKKGJIDGEe
uae	KKMNSdLKI@
uber	>_5bHBaa"%
uber das	?^JmE72@?0
uber die	88@VB6hY6D
uberweisen	_0=R5HGW#[
uberweisen sie	U;@X>P-]2R
uberweisung	9EDD^o5><B
uci	LKhLLJAIJ@
ufficio	[VU08Ig13%
ugo	FD[CFX7@DW
uhlenbrock	]GDFF6;dE<
uhr	X#+l=HfK"(
uit	8<75@7j3ON
uk	IEb?@N;USG
ulrike	5=D>DeL86U
um	b,6QQX?S*H
um 99	0<CaFbT:;I
um ein	^FHBEABaE:
umsatzsteuer	=>EB?8>C7z
umsatzsteuer 99	FHIJDDGJCk
un	I+7gL;WECJ
una	[>4YSYP+8D
unable	OGIaOZRJD9
uncle	FHRBCKCEEh
und	+g8V.?LTTN
und der	@CG_G:1?>g
und ist	X7=AC8QaP@
und solidaritatszuschlag	HfIJHHGIFA
under 99	HW=PEW7A:a
under rule	FJM_;GCIBa
under section	DXQBE@hH?F
under the	WDCYTIFX(S
undersigned	QGF>@DlP@H
understand that	YFHT=;W]U/
understanding your	MMNMLKKd?@
underwritten	eLMKJIIMJC
une	.a9P44YQe/
unfit	>IGFGv<>5:
unfit for	@JHHHq=B:?
unified	GEGGF<aXZA
uniform	AD;=@51=oR
uninsured	eNOMKMJNMD
union	6?UKZ3^2[<
unique	FPc[ADEFE<
unique identification	IGeFIFGHID
unit	5GOaL]A'HT
unit 99	;XDb^0I=HF
unit 999	YJL;FHBHGk
unit canal	MKMGLJMNFf
united	AGgBG@RCOW
united states	DKaEEDCGTe
units	M3@SeH;RJM
units 99	aFIBaCCI;V
university	36W-0E"~G&
university of	=E;:@52wV4
unpaid	CIIX7;XE]R
uns	aU5(XD"a"^
unser	7<C^a;/Y6O
unserem	<CF?D9[]Z6
unserer	:@FBQaV7a,
unter	>VGDaRbDC/
unterkunftgeber	FGA@G=lAD4
unterschrift	N"#"("faCa
unterschrift gultig	Z=BFF<[>TJ
untersuchung	;CE>ES6><i
until	KK_@[OI9PH
until 99	NUZGBP72ZO
until the	9SA0bMFDK[
up	<<EGZc]RG<
up by	>EGZ8XV;PM
up to	M;JE]<[bH;
update	IJKDP=:Eaa
updated	IWIa_IEIM7
upon	BEN@VBhROI
upon the	MNMIVMdJJG
upper	;BDa:K^WO0
upstairs	FEH=D:_B>a
upto	<@U@<>8?Qh
ur	5HXa=0n75.
urban	KNOLdMLNJ>
urgent	aDEa9+:SNJ
urn	JMLMFJKLIh
urrutia	<A9<?Q7g?[
ursina	lAH@B61;=a
us	LF?6[?A?Ys
us 99	FHFIFAGJFh
us 999	<VKJRJFKAb
us about	KGJ[VW?F]:
us and	EHJ:[a>?6_
us as	aaJDC>:>f0
us at	LDE>dM;AXO
us before	INNFJLKHKf
us for	ObLEAFCE<X
us have	RJKUE?c@:K
us in	JLIEI[dEGI
us know	HHH/@a[<5a
us on	AG[<GOB>Sd
us straight	GJNEKIKJEk
us that	9EH6>Jc=[W
us the	aZH/^V34a9
us to	QEYX<OQ?6X
us we	[JLDFgPGC3
us with	ICMhOKJMK?
us within	^KHUHC7GDY
usa	PFkAL@4FJV
usage	RBWN<EGG?j
usd	Q9S4S/&:)}
usd 99	VECAMB>B<q
usd 999	AFF>:<9F=t
use	YJDiPRABFC
use the	EKJaRBaHA9
used	DC;DDH>I[w
used 999	KLNJFIKMLh
uso	CE[XFa4@D>
ust	9FCBZ=;E9o
ust 99	EFHI?GHJCq
usted	CIG>E^E=d:
usual	IMJY^GVHG<
utama	LMLMMLMNMe
ute	EEIFJSBKFe
utility	GHJKLG@LDn
utopia	CBnFD@?EE;
utrecht	U?B>?[@E<a
uur	365a90_NR6
uw	]%QWO0>E9S
uw vader	DGI9HGbZDA
uwe	p>B^?505+D
va	F7aX*UE,9V
va9id	HHAECa;E?a
vaccination	6;,8>u.1:a
vaccination certificate	?E<FFl<DEI
vaccine	6=,?Bz/7AT
vaccine date	JM?KLj@CKB
vader	DGI9HGbZDA
vaghela	EYGWFG[IX4
val	aF[D>CEA8]
valable	FWd>=,+H/d
vale	6;3/QFed1D
valence	BDHEIFFGCk
valeria	CGSHI:JCGf
valid	bJm+:5@BSH
valid for	3CT6SQo:8A
valid from	aGGHIU;BEQ
valid to	k;-;8+.AaI
valid until	EShJCGB,OM
valid without	=CYCUM2e@:
valido	;>h?:94;=a
valle	FA^[FY:FG8
valley	F68OGM(@Nu
valoir	CJG^E[;:[9
valoir ce	CJG^E[;:[9
valuation	AkH]YH:HC+
value	NS?a~78=.-
value 999	SPDfcAHB2'
value date	HLNJdMINI>
value received	MMNIeLBLL<
valve	GEI;VAAHCm
van	G7LC,VY<;S
van 999	?EBVEC0X?_
van de	4=:K=2_ZZD
van der	X5R+9j*.HI
van duc	GIa?FC<@>a
van uw	n86M6/WL(C
vance	CHEAFfaEF9
vane	LMNGLHIJf@
vanessa	@DCCX72[Bb
varghese	M[@G@:W>bB
vasseur	?D@?CcO9<^
vat	2T6C":@63~
vat 99	<T>;/83DTx
vat 999	=W?86K2@3u
vat at	MKNIBKFNKg
vater	?B=AC2Ta>X
vaters	<:E=G;c16T
ve	REQQ3]V0-E
vehicle	eA?5M;U94i
vehicle identification	QFEHJHDHKd
vehicle no	fKNMMNLOL;
vehicles	[DEU]G8GFR
vehicule	_]8>>>2:6_
vencimiento	6eFG8A>BAV
vendedor	EA?A:E=GGr
vendeuse	DGICIF<=l7
vendita	AFB]E7;=Fe
venkataraman	MED@aK=g91
verbleibende	HfIJHHGIFA
verbleibende betrage	HfIJHHGIFA
verbrauch	ABIjBB=A<L
vereinigte	cBGaI@6CE;
vergoed	n@?;?a96P+
verhoeven	iB><<>;@>S
verhuurder	BGFiCB5>7S
verification	@cC:W:KR]0
verification of	HGLJHJCJgF
verified	HR=:?:U8i0
verified by	BJ><B<Y9e6
verify	UDCC?Q>k2=
vermeulen	CFF]DB;C?]
vermieter	<>CWB@W>=]
verres	?JIKI?IIFh
versichert	fFHaG>6DE6
versicherte	f:@=>i4<9)
versicherten	DJFGJm;BFB
versicherung	u4;:N1V:6'
versicherung ag	x:@=@73=<3
versicherungsnehmer	nFG@F>>D?7
versicherungsnummer	Z6DEA=5Bp0
versicherungsnummer 99	7:EIFD:Gq8
versicherungsschein	jIIFH@FJ@;
versicherungsteuer	iHJHFDCIE>
versicherungsteuer 99	iHJHFDCIE>
vert	@DL@lB:?@8
vertrag	~5;68,'/F;
vertreten	?FI^H7a9a5
verwendungszweck	HKMLhLJMI=
very	J>PR7=-adE
verzekeringnemer	pAACC>@B>3
vet	P2V4/VJ//^
veterinary	8=<<R=6:Os
veterinary surgery	EKILL<IIKf
vi	7V634Jad1J
vi 999	EDGGHBiQD5
via	d"<ON'JQ<X
via dei	7@:h34Xa9=
via del	>IHYD=;CEf
via dell	CC@EB9CEhL
vic	V<JX3BaHTC
vic 9999	V=KY4BaHU@
vice	FK^RHHNXG;
victor	DBD=AAZBAh
vidya	IKCKFEDgGK
vielen	RAECRl038N
vielen dank	RAECRl038N
vienne	eGG?J]B?F7
vier	2]@3<2aWY7
viernes	=;D<8?S:>i
views	OJKD?fGKHM
views 999	QIMKAgKMJ;
vigencia	^CXC=CZAB:
villa	8W6W7EWOMQ
villa 99	J_HVEADZX6
village	49Qa/>DH-i
villanueva	HKUJVSE_I5
villasenor	U?CZ4La>;J
ville	D^DCBB:B=g
vin	W:99SA>A?u
violation	PKKTJLaMW:
vire	aGV^DG?FE5
visa	4;m7M0E6@m
visa 9999	FHGH>DGJGs
visa type	KKiIHLHLI>
vision	eD?CAa??K6
visit	O>9<8t?D8l
visit 99	GHDBCd=A?d
visite	>@SCEa8A@Y
visitor	DCaBD::<?a
visits	HIJ@Ga?Z;W
vivienda	EHEfDCYEF0
vivienne	FKKgJ==D@O
vla	=gQ6:,a?;3
vnd	VHB?CHDCBk
vo	>A@d==37?e
volgt	FHI8HFj<X0
volksbank	?<F<c<XC4V
vollmacht	5[E5B8x50(
volta	_G@@C@9_BV
volunteer	JGi@DL7S;D
vom	[Y<"C@MUYB
vom 99	d)4-NRC^a0
vom finanzamt	aiHFED9;?3
von	L?/JJPYGHL
von 99	4>A@[c/?9U
von 999	Sa@<O1Lb0F
von der	@DKBF2M7:u
voor	O#R9%EVEXS
voor de	,87"81hHWV
voorschot	ADDAC=a?<V
voorschot 99	ADDAC=a?<V
vor	T.6[@PX%d3
vor der	GIHEVCdEG<
vorige	@EBbB?3::^
vorlage	7<>8@U^68a
vorlage bei	;BC<CZb9=K
vorname	L1P(A[h"'J
vorname des	EJHHJj>CHC
vornamen	EINGIAhAG9
vorsitzender	S=D=Ad3;?N
vorstand	^IKaTC@E@2
vos	[XV>V>=<V4
vos references	V^DEBFFE^6
vote	CEg^@>=WD.
votre	g"(Pa"?Z0R
votre compte	gBAEdB?@<,
votre confiance	UEHFEIBHCf
votre facture	IJKKKKJKJf
voucher	CDEASADHLf
vouloir	EHG?Ga4aB:
vous	LP/cHKPVI2
vous avez	AFHhGD9V@9
vous prie	BFG;FaPH]5
vragen	W=?/=7aW3U
vriendelijke	78?j?8/P3W
vriendelijke groet	78?j?8/P3W
vs	DGGDA]dHCE
vvag	rEE@E<8A=2
w9	I?KaMZYKI5
wa	=I[UAN4?[W
wa 99999	ESVFH<CIUb
wage and	KdJMKKKMDF
wages	PeD;:AUDYD
wages tips	KdJMKKKMDF
wagiman	JJLH<ICYFd
wah	@?A]AB?IDh
wahyuni	BG;H_D^CGI
wait	KGB@=V6<Qh
waiting	PSI1?a6AQb
waiting for	KWM>HEFIGj
walks	IKJCHkBYB4
walks with	JKJGHfE[D7
wall	;EEj<XQK-F
wallet	FHFA;Q;<@o
walls	GJEoLFEJH2
walnut	FJICHC@IGm
walter	;BB>bbDDT4
waltraud	@AHCE:h<>S
wambui	EIHGJ;TGId
wanjiru	>ZP>:?VMFa
want	LB=PQ@K;Pa
want to	=FA,cM]7KQ
wanted	AFE:DI>=]g
wants	DJJ<Aa;<:j
war	V:=9Bi-QTB
ward	;[K2:j?JPF
ward 99	Ba@8A=;F]P
ward bed	LNMLMdJKKG
warm	DIH=@??fSU
warm regards	IMMGLEHfAI
warning	HJKWWS?Gh,
warranty	6>?T;6J@>|
warranty card	EFBEF@CIKk
warsame	d>S<QN3:7>
warsame jama	fC9BS<9?@F
was	J?BW:aPFHW
was employed	LMNKIHGGdC
was good	EKMA[<>A=g
was in	UKNZOSRLH;
was made	MJHENETE>g
was off	LKMGKY8Ke=
was paid	[KLZaJAID8
was produced	GKgGYB:GIC
was the	BJMCDP>DLf
washington 99999	JLMIJJTLKd
wasser	BBG]DA?D<a
waste	B4Va@GCH;a
waste water	I?M<FJILBp
wat	DHT>GFc=[6
water	2%?g:VO-=h
water charges	E1GYJCAK>h
way	:TJdLLaE0J
waybill	HIKI>FHHFm
wayne	BHH<WVDFaL
we	iCCDWF2UM[
we act	AJJ=D=vD;.
we are	L<BHa.@bKW
we ask	bJKVF>Ab>3
we can	cFY>aK'UL;
we confirm	CHH@bC:AT[
we do	NBG7[8HYE^
we don	OMOBG@FJCo
we had	ILMBa[HGZ2
we have	lILMK[O8?<
we hereby	[EF?[?L@b;
we hope	ZKLFESC[Y9
we ll	RVJeL?>@>Q
we missed	JNNIIDHKHf
we must	KMMFQJFIEg
we need	NEJ:XRRVS?
we recommend	IKNaaGIIG:
we shall	AHJ5:c<?T[
we suggest	FKK=GUWC9a
we take	KMMeWHBUF3
we thank	jIM??GDC^:
we want	LMOIJIJLIe
we were	XHHS=J3;Va
we will	]WBF=cAZ"K
we would	CIKU:;M8hN
wed	<?=9;a/bc:
wed fri	IKGIIc?G7X
wednesday	+R3Q*L%7mK
wednesday 99	KMMgLCFE]5
wednesdays	HKLAH[aS[-
wee	IUEJJHJLKg
week	;4KF=I>>{O
week 99	FFJG@NCZl-
week and	AFG56W]-aX
week ending	LMLKJDGFj6
weekly	4=?d8OEKm0
weekly rent	GGGnDHEJF5
weeks	7=<+)lc/Qa
weer	>EE9E>WY3^
weg	<DDWDMT:9a
wegen	+8=a=[G/TR
wegen der	@GFjJa-?@2
wehr	BCFCG:dE:W
wei	K<XNMX)9WY
wei ling	NGIJHPGLg?
weight	=APA@_2C:k
weight 99	JKHLLeDFGI
weir	HFHeE>AHDV
weiter	iCHEF=9D=O
weken	>@D2AT34Vo
weken bezwaar	IIJCJIE?Hi
welcome	<>@CGK*aa[
welcome to	HEF=:=<jTL
welfare	ACPU?N>Q:]
well	>EA/Sf6aAa
wendell	??@4;I3;eV
wenn	d7>.JOi/-F
wenn sie	bFKGS^?DC0
went	DGIjVN89:I
wer	>F^AE63cBQ
werden	Qk5PT(HT><
were	KG@9>UC-gb
werkgever	CEC9B@6=q6
werknemer	FHG<EB=Am:
wessex	EGKG=HAIXe
west	PD;>S<RWXQ
westhaven	DHG9DbKBBZ
weten	@FE;GAa:;_
wharf	SQE;BJaEOI
what	GA71aDSRD^
what happened	IJJDI[5E^P
what is	<OD:R6ORQe
what it	GKM?R<eC<V
what to	KKNHIIJdGD
what we	8XFP_GY6*S
what you	W8B*l+RPFM
wheel	ZJKAGD?EBe
when	[JHJ3BXZ:X
when he	SMMBHVFY:W
when the	lD^Q=LM3;6
when you	?@A54RfPZI
when your	]JLaJCG[F:
whenever	GMMI^YG[B:
where	eJBDQMH;VK
where the	AXGTX<><c:
whereof have	LMLGHLeLLH
whether	SMIGXJY^C9
which	<JLG;H^aNJ
which has	MLL[IJaGG:
which is	HDWGQKa8TK
which was	LLOaKG]MJ;
which you	JaK=9E9>?h
while	UDFD;P4FIm
while you	XLNFI?GHGe
whitby	KLYEEIfEFB
whitcomb	?DKE;VFG?n
whitcombe	BG_7=^[X8?
white	@B@N9?N;Gz
whitfield	HGPCDGUYg3
whitford	NEAW?^7S<U
whitlock	=CGZ>5eAVH
whitlow	PIJeE7>EAV
who	ZHC66VMVRR
who can	LNNHJ]DDf7
who is	YROPB^>QS2
who may	]HEI][:D@8
who will	aH^@D5;W>U
whole	ZDFcR;9?KR
whom	<CA2WSKXQY
whom it	ADA9POYUZC
whose	EVDE[Sd@@;
why	A_G8[R2>XQ
wi99	CFEV;TZBc8
wick	KNMhMGGIJ:
widow	<KAR?:TBaV
wie	=AD^TU.<<_
wiebke	W:A9COe7/S
wieczorek	BCKIDbAI_9
wietske	EGGBIB;EFm
wife	P0,[FSb)^>
wij	c21G2&"V%j
wij kennen	DGE=HG<[Fa
wil	8CA2C<U3Ya
wilhelmina	=DAdA?a<:;
will and	^KKBCEhHD6
will be	UB@a=L?Gn@
will bring	HKbGE@;[?M
will call	CLL@E@EJFn
will come	R?=DJB(0ca
will get	ZKL@W>>Z<S
will give	VMN[JL[LJ;
will go	?GHN[Q3Z1Y
will live	JLLVaHVH=<
will not	@EH58_e;Ga
will only	GFKDD>>iRI
will pay	VZa?m:3R8*
will receive	MTG;aA<S^A
will repair	GMMGKJHKLd
will see	KNNFIaH_I9
will send	FaJDdDXE?8
will take	BHI[>;E?Tc
willem	BFCBC=;?fR
willen	GJHAIC;]=^
willow	PMEeQS7U93
wills	KMLFIHhJHF
wilmer	VD<@a@^ABJ
window	SAXY:5T/VP
wing	GIgPYK?<FA
winifred	THI0VSW<5[
winston	IKLDX8OIFh
wir	O7%=OQEWMU
wir die	5@FHF<5:_c
wir freuen	:9F=^35j4J
wir haben	>bIGYa=;@2
wir ihnen	;:FBS=o7T,
wird	UW/H<=Sa?H
wish	?F@D>EK2rR
wishes	:B[U8QG)N[
wishes to	GK_?GZVCA<
wisniewski	>@:DF[=^CZ
with	JO8GL]MOQY
with best	EHK=DJ?8[d
with coach	GKLFHCdKCJ
with distinction	MNNJLGHdIB
with her	CJJA<fd7R,
with him	JLb@I^=UA4
with me	DIa7A;_9VG
with neighbour	HKKHGDEIHe
with our	>JKBgF?B?[
with proof	KI>GLMEKKe
with thanks	RZE64:=?<p
with the	JQ>Q<UV>@a
with their	MMIJLKhGHA
with this	AIFR[L:>SX
with us	M@@2l=1E]T
with you	7;9P2C]DHh
with your	aaALaM;8HB
withdrawal	HQGFyFGK?,
withdrawal 999	MMNMeOOONC
withdrawals	FHLJsIJLG4
withdrawals 999	LLMMdLNNKA
withheld	<vBGV@DBZ'
withheld 99	A[GGgEBHV3
withhold	KHMQHKeKB?
withholding	@VF@TEaFa1
within	YC<[C/a<Ef
within 99	QI4f:7a:0_
within days	SIJWF?FJCe
within five	FKMCCEAIdT
within seven	ILKBCIAKFl
without	H?HEgGQXT<
without any	LLLWeIAFU8
without asking	KLNZCGeGF9
without further	FJMD@GRJDh
without signature	CKfI^A9FG?
witness	HA>HlEf7U"
witnesses	AB:a<@hAV2
wk	EKCGEfDHES
wks	IHIFI<bJ@T
wltness	IHIBD:dEZ7
woche	+R>9?4_"Pa
wochen	,0=9Z^Qc,B
wohnhaft	=@CXD6pS4#
wohnhaft in	KKLBK?aaE7
wohnung	5=<LB1r12O
wolfram	<@FBE69=lO
women	BEIGbRXJD<
won	INGCMYS;XO
wonende	EGH[FEZ<[4
wonende te	EGH[FEZ<[4
woning	?FCXGBa4@L
wood	EEDfE@>FEZ
wool	GLKAGC=^Cd
worden	HHH@GC][W6
words	ZFE@;O8kAJ
wordt	FFJHGFHCHk
work	9MU:<NOFpE
work done	HKJAI:@EBq
work on	LMNIaSFH^3
worked	52?I1+;XwO
worker	N:a69R?/eL
workers	fBaDF>?HR9
workers compensation	gHJGJHDKEA
working	Q:<BK=/anC
working days	YDA=<7GabG
workmanship	GMMGKJHKLd
works	NX4Y*9H4iH
works no	HFIAE;ZGc6
world	NKJGGEFIGg
worn	BC]CG97;Dl
worse	JMKLMdEJJI
would	>F>XB[HTi<
would be	DIJQWXUR5H
would help	BFBjDb<CB/
would let	JKL?HCAo?9
would like	ASAXIZ?&u.
would take	KMMHF?JEm<
would you	[IKdGKA8Y?
wp	UKKJKKKLIe
wr	HKMCGIFHIf
wren	@?E99^6YZR
write	PGUDR:TY<T
write to	RMSHO3W3KZ
write your	IILZCFGa<M
writing	?DFT<TPPaM
writing to	FKMACDDFVj
writing within	KLMDJBRHk4
wrona	F?HZCBB<aQ
wrong	P:E/62+;^x
ws	BGFEEQDDFk
wt	A@O@]c=B9L
wu	FIbGESWBF5
wunsch	@GHDC85=f^
wurde	Ml-"+IP[4D
wurde am	DEI>I_0SB^
wurde maschinell	VaACCA)=RZ
wurden	UaC>?d1:7-
wwe	HJDIHIKHIg
www irs	LeNMLMJMMG
x9	IKKHHDDGKg
x99	DJKGOTDHAe
xavier	FJFCG>8YfH
xi	DI^=?DhA?8
xii	GHDaBF>]W:
ximena	BChB^A0BBM
xu	GJHJIeWDE=
xx	RF>/BFPa6Z
xx 99	==59A[X66a
xx xx	@?MFD8a]JB
xxx	K_+%JO;KSW
xxx 999	9ZB9T;Q8:W
xxx 9999	DaDADU;XUI
xxx xx	_YEETBYEN.
xxx xxx	T@D@W7;Z6^
xxxx	?=;BYP:DUa
ya	@A]@[D3AaD
yakima	KMLeK@IKHI
yan	GGLDhHHLG>
yang	B>;@BcI_@4
yanis	GDEDJE=fEN
yard	<TB)J+17=~
yaris	EEF5UD@BDl
year	OfH.C9Meb6
year 9999	Aw53<8D_E=
year guarantee	HIH@EBEDBm
year of	>Im8;8ZJ2B
year to	@PIF^FUHe.
yearly	SaKSS5<A@R
years	Y7BS5PCMjA
years and	aJLAEQEQc0
years from	=GSYC?:R]C
years since	LMMYR_GJF;
yellow	DD;[B[6[RA
yes	b5<K.L[QWB
yesterday	GMNEG:I^Ba
yet	PIJ7DE<X<k
yetunde	EIIBeE[KD8
yetunde balogun	EIIBeE[KD8
yoder	ECHEYQ:>aR
you	OB@JMNHKSm
you 999	>PG8wT>D36
you accept	^KLaGJ>I7R
you and	TKJR[;?=8d
you are	5gO7:XaRZ9
you as	UNLDC@:Y?a
you asked	K[WAZL0W*M
you bring	JLbCC[B@Z5
you did	VMN_JEJLY<
you disagree	CcHCEA=D8a
you do	:Zi.Z>IB7Q
you don	fOF^?R:=8H
you for	a=@TF?;TTa
you gave	HJJ>E;DP=r
you get	<BYO<9X@Nd
you have	KVLG@WMW]7
you may	aJOS[PO;7>
you must	DLZVPAOB<V
you on	YGIS;P9P[J
you owe	[KJ;RV=C<^
you paid	T]J@HU:@?a
you pay	aEC4OQa;OE
you please	TIJXY6CQ;Y
you receive	SMM]FEEKa<
you should	ILKKS;TBdG
you stay	VKMFDEDab7
you that	TAUZ4D)kDG
you the	NEFaS:P5f2
you this	]HMCYFaJV2
you to	R<?AQZ<>hI
you told	aFH7;6c>aH
you until	FHJ:]?dB4O
you want	>NH2fKS;HR
you were	NJD/?VN;Z^
you will	KQAP[N#Ek>
you wish	9NIUNFXFRO
you with	PJLFTF^[G8
you would	MEH[SGLPd.
your	NIHEZD>FQh
your 9999	DeIHEJDJ[9
your aadhaar	GGiGGHEGF=
your account	F=CGi<E==a
your agent	gMMLIKMNMB
your annual	BEKC[IFDe=
your application	9HmSO;AR]+
your aunt	JMNDIBgFCJ
your bank	S:XX-@7DU_
your bill	PKNG?JKMIp
your brother	iKMEEDDB>N
your business	KIMHMEKLIl
your card	OHF@?U:@a[
your child	HMLJIa?bF5
your claim	qDH;D<aC:<
your consultant	KLKHIC;HIg
your contract	SFJFeEAJR>
your contributions	JKMLfJKMA?
your cousin	HMNDCHFI?m
your daughter	8AF17T/f]O
your details	GJMFBCGHdR
your father	aCE03Y,MK^
your file	ILLAIDR]^;
your first	BSG@:B?OZa
your flat	KMNkGEKGH9
your home	ZFJ?dF?IBV
your husband	ZGJ899Z=;k
your insurer	bLLIJHZJJ:
your landlord	EGNgGFJJDK
your last	@LJ<>AACda
your late	fQL>FDTA>F
your letter	aACb0E,YX8
your licence	DHJB>IGEae
your life	VILHDF?I1k
your loan	>CIV_E]E;D
your membership	EILK<CIG]b
your meter	LNLEGIKEJd
your monthly	MFKDfGEHY7
your mortgage	CZJ5qG?F9:
your name	?GY8VO3MRV
your order	JKMHNJIKIe
your other	JJMHG:JJGp
your own	VX<CJ"WWe8
your passport	HL^EGDEGd:
your pension	>DJA:A8@]f
your place	FKKXGA@e@J
your policy	~CG;=QEC<#
your provider	aMLHH_IKJ<
your receipt	EGKFHEIDJm
your records	GcIDXW:MEC
your reference	HKMIGGBGCp
your share	gNJB5<ZH:Q
your son	AIHWWB:]=Q
your statement	NJNHfJHKIH
your street	GKL;@?ED?u
your student	CBIE>AEs>4
your water	JJKEECEJFl
your wife	aCH4d?7@]5
your work	RKNGBJJKi9
yours	N7K[=TW9MQ
yours faithfully	]<[S>-aQA9
yours sincerely	J9IQOZZGU9
yourself	HGILB6M@:s
youssef	GGHHZX9ED]
yr	@CaYB7:D?a
yrs	OC>L9cQPX1
ytd	FEIJGFGKhJ
yusuf	?Yc;D;4Ua+
za	774<8I427p
zahlbar	-V?:9a"<0a
zahlen	"H6-GPX(Dl
zahlen 99	9@ECEa6D>b
zahlen sie	AXJFWHeGH3
zahlen wir	9AEEG;0?;u
zahlung	S?E_S?+?;a
zambezi	L^KKbLFLG7
zaragoza	;aGB@D>BCi
ze	@Ed:B>_9@E
zeeuwse	iCC>CE>a@0
zeit	Z8<:>0)l3P
zelle	JLNIJGGIIh
zes	GHIAI[A=Gd
zes weken	GHIAI[A=Gd
zeugnis	3@?:A7-hm%
zgraggen	+a>:;6p65+
zielinski	HHKADHEEjB
zijn	8?9S9L]NIN
zimmer	*UTN88W%'b
zimmer 999	9]C@C8aA9R
zip	QhBCCfBFU4
zip code	ThDGFYKHR5
zn	];<m99(6+C
zo	g?@^?>267J
zona	CD@^A=8BFb
zone	><b8<<2@9i
zoon	CCGBDY=@?g
zou	GJTEKH@BCh
zsofia	DBCAB=VCCe
zu	06L6GCjH"h
zu ihrem	:^c@T8.52S
zu zahlen	6<CAC^2A8j
zum	B"'QQ>g"z*
zum 99	]/8R]+T%d3
zur	54b#OQV"cF
zur vorlage	7<>8@U^68a
zuruck	/o@<D2a7+>
zwei	38?8C^]T+Q
जनम	IDhGGDEGHD`,
};
