// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04928,
  lines: `a:!	M'/u
a:#	0CNa
a:%	?.;x
a:.	M>Kd
a::	0M%~
a:?	+XPN
a:a	NV@Q
a:aan	3NS[
a:ab	[cD8
a:ablauf	n:A@
a:abzug	LfF;
a:after	4D4t
a:agreement	VH@[
a:ahead	b=<G
a:almeno	:LLa
a:als	<6Oi
a:am	DMl?
a:an	>KK^
a:anche	aK?D
a:ander	QA<X
a:année	DLc@
a:ante	c)%M
a:antelación	QF>W
a:anticipo	LH@Y
a:aprè	*Z'a
a:are	MC;g
a:arrive	DKg9
a:art	;PXT
a:as	CI>d
a:assureur	KLDa
a:at	1ZVM
a:auf	gb;8
a:avant	b33N
a:avec	T@FW
a:avis	<8Dl
a:aviso	<=Am
a:año	?@aK
a:back	DGCc
a:bank	IEMa
a:be	^Oa=
a:before	W@-W
a:begleichen	LiK7
a:bezorgd	MfN:
a:bij	OG:]
a:bill	K<Lh
a:binnen	Q2=g
a:bis	3Wk7
a:brief	ea<7
a:but	GC?g
a:calendario	eaA5
a:cancel	UK<U
a:carta	_G=C
a:carte	Fe;B
a:caso	P=BZ
a:ce	?r97
a:cette	aMHC
a:charge	FCHh
a:che	aNKD
a:chi	6KTY
a:ci	Va5I
a:cirugía	GD9i
a:claim	LGFa
a:cliente	6ILf
a:como	WA>a
a:compter	=NMX
a:con	6Q9j
a:condition	FLAc
a:condizioni	@J<f
a:contract	ZC_?
a:contrario	8Z=U
a:contrato	=CYY
a:contratto	[]J?
a:così	GL@b
a:cover	BICg
a:cumple	IKk5
a:curso	cHJ@
a:d'avance	dEU;
a:da	5bWO
a:daarna	>Vi8
a:dag	TU[@
a:dal	:PJV
a:dalla	+V8^
a:dan	76Zc
a:danach	XZa8
a:das	dc94
a:dat	N8QT
a:data	T_U:
a:date	PaKA
a:de	N]:Q
a:del	Pa:H
a:della	af6;
a:delle	7HEk
a:demeure	D:Kh
a:den	iPC=
a:der	ZZ2F
a:des	_U;F
a:desde	6cAH
a:despué	I;SV
a:deze	CzE(
a:di	_<@R
a:die	W">r
a:dies	@hG<
a:disdetta	7H]R
a:do	eF9?
a:don't	IECd
a:donc	Z89_
a:door	MDd@
a:dopo	X;=W
a:droit	B<R]
a:due	H76m
a:durch	GIFb
a:dénonciation	6JR]
a:día	?[?M
a:each	>SOT
a:een	@0aR
a:ein	B87m
a:einddatum	SGd>
a:einde	YD?M
a:eine	?BAh
a:einer	>FFg
a:el	Gba8
a:end	D?TY
a:ending	BHi9
a:entro	:>1v
a:er	RHa?
a:erbij	6CZP
a:erhalt	LiM7
a:es	A5Mf
a:est	YVT>
a:está	:GZQ
a:euro	3ag7
a:expir	[Ka>
a:expiration	aON@
a:fall	:FWV
a:fattura	FaAB
a:fecha	Y3AV
a:fee	DHKc
a:fin	k>K=
a:fine	fLK;
a:for	:HYT
a:frist	X;GP
a:from	KF>a
a:fällig	AbDD
a:für	a>SJ
a:garantie	C?7o
a:geen	D<>j
a:gekündigt	gI:E
a:geschlossen	CIk5
a:go	?KLb
a:grati	CB:j
a:has	G?OZ
a:hasta	C3aP
a:have	G<An
a:heeft	FBIc
a:het	aJ<I
a:hábil	0Z5Y
a:i	TaP>
a:if	I7I_
a:ihnen	BCCi
a:ik	4GWW
a:il	8SVO
a:im	X.3Y
a:in	_.IQ
a:intende	[NX;
a:issue	J]d4
a:it	Y8CQ
a:it's	ZG]@
a:its	K?H_
a:je	JG/_
a:jour	=]?S
a:jusqu'au	F@_H
a:kann	;^CJ
a:km	HCBf
a:kündigen	Z?CL
a:l'avance	a=AG
a:l'envoi	=a?F
a:l'échéance	cV=>
a:la	LV/Z
a:lang	G+ZN
a:las	7D9u
a:last	RI@[
a:late	IFIb
a:later	7BAo
a:lavorativi	J/Ap
a:le	EHgE
a:lease	YL]=
a:least	?MBf
a:les	aa<9
a:letter	;^CI
a:lettre	bJQ=
a:ley	EEIa
a:lo	RQ+c
a:loi	A3Do
a:loopt	[@ON
a:los	A34x
a:mail	a_O7
a:may	FC@g
a:me	M=1a
a:melden	C/Jo
a:mes	9JHj
a:met	S9[J
a:mit	?7Y_
a:mogen	CCDh
a:moin	VI9W
a:mois	<BdD
a:moment	AG4o
a:month	BGEe
a:move	ICJd
a:más	0W-f
a:même	>HSZ
a:na	9R0_
a:naar	T</Z
a:nach	8a9O
a:nadat	HcI@
a:natural	Qf2@
a:ne	OB0i
a:netto	Ba>I
a:new	DKDa
a:niet	?6SZ
a:nieuwe	UJ=T
a:no	J/:g
a:nos	>a@U
a:not	aEOE
a:notice	CM+h
a:notification	M<Jd
a:nous	LO&e
a:o	[U'V
a:oder	Y0Kk
a:of	WO:T
a:off	IF@f
a:ohne	Ba]:
a:ombudsman	IHJa
a:on	J,K^
a:ons	S85g
a:onze	[P;J
a:op	]>j1
a:open	DF>e
a:opzegtermijn	EA=c
a:or	iCA?
a:other	@HGf
a:otro	Z?a<
a:ou	Ff:C
a:oud	JI8i
a:our	<EOa
a:out	U?SK
a:ouvrabl	E=Gf
a:ouvré	65:u
a:over	[WU?
a:para	5i4N
a:parti	@ML_
a:partir	?EM]
a:pas	K;1l
a:pec	CJ8h
a:per	L'Ja
a:period	aLY9
a:periodo	XNY@
a:período	aMa<
a:peut	J<Bk
a:plus	/ACp
a:por	n*[0
a:preaviso	]F<K
a:preavviso	kE99
a:presente	DwA)
a:price	HL@a
a:prima	];)S
a:prior	iKK8
a:prix	II?d
a:préavi	J@;b
a:présent	F?@f
a:puis	D@VW
a:può	9<;p
a:que	<PJ]
a:qui	[d@;
a:rate	>DcB
a:recepción	IgE;
a:recibo	IdBA
a:reconduction	=JaP
a:rekenen	?YKM
a:renew	aT^4
a:renewal	IF@a
a:rental	?JGe
a:rinnova	HKaJ
a:rinnovato	[NX;
a:réception	FX=S
a:s	c>5J
a:sa	LDJa
a:salvo	0HGo
a:same	8I7n
a:sauf	5HWY
a:scadenza	i5KC
a:schreiben	EiJ8
a:schriftlich	lCT3
a:se	ESn9
a:sein	fIE<
a:senza	N^a=
a:sera	VI9a
a:service	FJFa
a:shown	DGFc
a:si	N.UR
a:sich	a;g8
a:sie	F6QZ
a:siempre	>@Eh
a:siguient	@V@P
a:siguiente	XI?V
a:sin	^aO8
a:since	C>;l
a:sofern	9JYQ
a:son	U@7c
a:sonst	bHBD
a:spätesten	?aAH
a:stilzwijgend	TLd8
a:su	aTHB
a:sul	iHC?
a:superada	JG9g
a:sur	F?8o
a:tacitamente	RM]?
a:tard	=L9g
a:tegen	QK6]
a:tenzij	7KEh
a:term	a=a8
a:termina	=AYL
a:termine	IEeA
a:terug	I1Eq
a:tevoren	W<8Q
a:than	:LIg
a:that	_4:Q
a:the	FHFa
a:then	DEaF
a:they	^B;H
a:this	3gNA
a:tien	GE?h
a:time	EF>l
a:to	P;VQ
a:tot	FGaA
a:tout	JKBa
a:u	(F@l
a:um	[Ba7
a:un	dXB<
a:una	,>7}
a:und	LGz)
a:unles	%FNn
a:uns	N@TR
a:us	=17u
a:usted	?9=s
a:uw	b:QI
a:va	[=WI
a:vanaf	EX;S
a:vencimiento	f]6:
a:verlängert	GDbA
a:verlängerung	QJ=T
a:via	d>@C
a:von	90Ra
a:voor	R4aH
a:vooraf	H>9e
a:voorhand	f@:B
a:vorher	O39a
a:votre	W7LT
a:vous	BQ8b
a:want	jI@8
a:warn	HFBa
a:we'll	K>If
a:wenn	<L?j
a:werden	?ZEP
a:weten	J<<^
a:which	U@LY
a:wieder	Y[P>
a:wij	;:Bn
a:will	M[Z@
a:wir	[S>I
a:wird	V5G[
a:with	NU8W
a:without	KI>f
a:worden	V4?^
a:wordt	W]O?
a:writ	UB6U
a:written	PD>[
a:x	H64o
a:y	4:dU
a:ya	@8Jc
a:year	gKC>
a:you	L0Ja
a:your	QP'^
a:zijn	TW=M
a:zu	;i@B
a:zum	mR?8
a:{x}	D.~6
a:¤	%FLg
a:ça	GE7l
a:è	M-Kb
a:être	K<Hh
aa:# #	NM6Z
aa:# %	C"=~
aa:# euro	4Qj?
aa:# km	KHDb
aa:# {x}	KC4m
aa:# ¤	-=[Z
aa:. #	M/]P
aa:; in	@HVU
aa:a #	B?=n
aa:a la	eOCA
aa:a partir	F;VU
aa:aan vast	BIDe
aa:ahead .	S?BV
aa:al {x}	FDaC
aa:am {x}	BIl7
aa:an .	4D?s
aa:ante .	Y=;N
aa:ante de	J@I]
aa:anticipación a	mLK2
aa:aprè la	AZ<P
aa:aprè mise	D<Kf
aa:art .	=;[[
aa:at the	Aa9N
aa:at ¤	MNBa
aa:au moin	aKBG
aa:au plus	@R;b
aa:avant .	8<@l
aa:avant l'échéance	eJE=
aa:avant la	R??W
aa:avant le	EIAa
aa:avant son	cNFA
aa:before the	^G=I
aa:before {x}	gOH:
aa:begleichen .	LhL8
aa:bij u	L^[<
aa:bis {x}	>Dj:
aa:brief bij	NbN>
aa:dagteken .	N=Nd
aa:date .	fHCP
aa:date of	DkF6
aa:de #	Fcc4
aa:de antelación	RF@S
aa:de dagteken	N;Ne
aa:de garantía	HDFe
aa:de la	@L;_
aa:de las	<JCj
aa:de preaviso	_G>G
aa:del {x}	S8Q]
aa:della presente	HoE0
aa:della scadenza	gKK8
aa:desde el	<gO9
aa:deze brief	JjL6
aa:di preavviso	lE98
aa:dies schreiben	EiJ8
aa:du {x}	L9?f
aa:e così	GMAa
aa:e si	EMk6
aa:einde van	XK@L
aa:einer frist	GM;f
aa:el {x}	9+q=
aa:en demeure	D:Kh
aa:en el	T7>a
aa:ende der	fIE;
aa:er nicht	;L@i
aa:es nicht	GM<g
aa:fecha de	Z4Ia
aa:fin de	aIEG
aa:garantie .	KKFa
aa:gekündigt werden	@LMb
aa:gekündigt wird	hMK5
aa:hasta el	H<VP
aa:het einde	YD?M
aa:hábil .	@6Dr
aa:hábil siguient	N3Mn
aa:il {x}	2Nj;
aa:in textform	gFK?
aa:in writ	ZC;M
aa:invoice .	McL=
aa:jusqu'au {x}	IKe<
aa:l'échéance .	V?AU
aa:la date	6VEY
aa:la fecha	Z4Ia
aa:la fin	b?@H
aa:la ley	EEIa
aa:la notification	M<Jd
aa:la recepción	LfL:
aa:la réception	IW=S
aa:las part	@MFe
aa:lavorativi .	EBEj
aa:le {x}	GIo2
aa:mail .	baH7
aa:met {x}	>JaC
aa:mise en	D:Kh
aa:mit einer	CM:h
aa:moin avant	dMI;
aa:más .	<HGi
aa:na de	DW@P
aa:na het	I=Hf
aa:nach der	:QGW
aa:nach zugang	GbF@
aa:nadat deze	LhM8
aa:netto .	JmL2
aa:nicht mit	GM<d
aa:nicht {x}	>N?k
aa:notice .	(XBl
aa:notice before	CIGa
aa:notice in	BFHb
aa:notifica .	H7Ik
aa:of this	9hA=
aa:of {x}	;SWZ
aa:ohne abzug	LfF;
aa:on the	;J<m
aa:on {x}	A8Wa
aa:op de	B@Ma
aa:op voorhand	f@:B
aa:op {x}	:?m7
aa:opzegtermijn .	ME@Z
aa:out .	^AY@
aa:ouvré .	ABAk
aa:para cirugía	GD9i
aa:partir de	I5El
aa:plus .	:FJk
aa:plus tard	>O<d
aa:preavviso .	nI<3
aa:presente .	HkF4
aa:prima della	fH@C
aa:prior to	lLM5
aa:que se	SGc;
aa:que vous	9B;o
aa:ricevimento della	LjG6
aa:rinnovato per	]NU=
aa:s notice	cI@A
aa:salvo disdetta	>MBe
aa:salvo que	?MHe
aa:sauf dénonciation	>MAf
aa:scadenza .	hA=@
aa:schriftlich gekündigt	aMDD
aa:se termine	UKa=
aa:sein .	aMJ@
aa:si intende	[NX;
aa:son terme	aNLA
aa:suivant la	AHMb
aa:termine le	UKa=
aa:terug .	K7Mj
aa:textform gekündigt	aOO@
aa:the date	BuC,
aa:the end	HJ>a
aa:the same	=I:o
aa:this letter	;VDQ
aa:to the	[F<W
aa:to {x}	BLd>
aa:unles you	>MDi
aa:van de	aV8K
aa:van tevoren	V=9R
aa:vast .	>JEh
aa:vencimiento .	a>BJ
aa:verlengd .	IJ2i
aa:voor de	cFKA
aa:vor ablauf	iL?;
aa:votre assureur	KLDa
aa:wenn er	>MBf
aa:werden .	8JJk
aa:wird .	b9HL
aa:with {x}	EMJa
aa:written notice	RF?X
aa:y se	>Jk<
aa:you cancel	FNGa
aa:zu begleichen	LiK7
aa:zum {x}	_K[:
aa:{x} .	G;|-
aa:{x} ;	BHh:
aa:{x} and	CIe<
aa:{x} e	OJf;
aa:{x} notice	;K8q
aa:{x} prima	>L;h
aa:{x} vor	@NAh
aa:¤ #	4GLa
aa:à l'avance	a=AG
aa:à partir	HN=Z
b0:#	G18q
b0::	iaI3
b0:a	)a?]
b0:about	>BAk
b0:after	?Q6[
b0:al	JECf
b0:alle	9=4s
b0:almeno	]?;M
b0:als	(8;{
b0:altri	1U+f
b0:and	?DAi
b0:another	AI1o
b0:aprè	A==n
b0:auf	EIk5
b0:avez	@U4X
b0:binnen	/c.R
b0:bis	AHLc
b0:bitte	>[LS
b0:by	<I?l
b0:cada	;?0u
b0:con	a/#S
b0:conservé	EEEd
b0:d	GQ6_
b0:da	;X4_
b0:dan	@V3Y
b0:das	aMMA
b0:depui	C<5r
b0:di	6HfJ
b0:dopo	@6?v
b0:dura	>@g>
b0:durante	>?8r
b0:durée	<>r.
b0:duurt	ADc@
b0:en	2"-~
b0:entro	3]/U
b0:every	BG9n
b0:for	C;YV
b0:further	7c7M
b0:für	-9_Q
b0:garanti	LGGa
b0:garantie	LK>d
b0:hasta	GGHa
b0:have	>D@i
b0:höchsten	?EBj
b0:in	3N+n
b0:innert	De?A
b0:is	=1S]
b0:jeweil	.GNd
b0:jusqu'à	?FLc
b0:kündigungsfrist	jE97
b0:last	=B5t
b0:laufzeit	4=YL
b0:least	^?@M
b0:les	9a;Q
b0:los	9Q1^
b0:me	pLJ0
b0:met	>>Cf
b0:mindesten	FACd
b0:minsten	T>8W
b0:mit	X:.T
b0:na	D<WT
b0:nach	H;Ff
b0:net	Ak2;
b0:nicht	hLI7
b0:noch	A?7p
b0:nog	0e,L
b0:of	3NcF
b0:ogni	=F0v
b0:on	4GFo
b0:ons	aKb/
b0:opzegtermijn	W:>P
b0:otro	2C8u
b0:over	HH;h
b0:pendant	=9Ck
b0:per	"+Y^
b0:por	%:Wa
b0:pour	"9_Z
b0:primero	HBAf
b0:sous	=R=[
b0:term	>5v+
b0:than	I@<d
b0:tiene	AW?T
b0:to	B;>q
b0:tot	J9>f
b0:trascorsi	G9Ak
b0:u	[55U
b0:uiterlijk	aD?F
b0:um	,DAr
b0:uns	aIID
b0:upon	OG@Z
b0:vale	><aF
b0:van	S9[K
b0:voor	/=XS
b0:weer	>D9m
b0:weitere	>HDi
b0:wij	BKIa
b0:wir	*90~
b0:with	CJIa
b0:within	;V<Y
b0:you	R8cB
b0:{x}	O8aC
b0:à	1m1;
b1:#	X59a
b1:%	J>/r
b1::	0;Ho
b1:;	MDJa
b1:aan	Y4<e
b1:abonnement	FKm3
b1:account	XE;]
b1:agreement	EHh9
b1:al	]E=Q
b1:and	=HJc
b1:at	a<4W
b1:baja	[A=L
b1:bedrag	MhL8
b1:conclu	DKf;
b1:contrario	hML7
b1:contrato	@L]H
b1:dan	BG;j
b1:dans	:Z?Q
b1:dat	]ZA@
b1:de	JH:a
b1:den	BFGf
b1:despué	HCEd
b1:di	bB?H
b1:duración	DGi7
b1:durata	<Ay%
b1:durée	?L?h
b1:délai	?a>K
b1:en	MX=N
b1:es	>Bi>
b1:est	cC6B
b1:extend	:J@l
b1:for	0D-|
b1:frist	ZL3N
b1:für	;COa
b1:garantía	IJCa
b1:give	P:@Z
b1:heeft	?U;X
b1:in	G01h
b1:innerhalb	9O?Z
b1:is	JAaG
b1:ist	=UIR
b1:it	>TEX
b1:je	>@[R
b1:jeweil	8HS[
b1:kündigungsfrist	FFFa
b1:la	=;YT
b1:le	eaT3
b1:les	:MIc
b1:less	fLL;
b1:lo	hGI9
b1:los	@e9B
b1:länger	:CFh
b1:moin	5=8s
b1:momento	<KJd
b1:more	FHFd
b1:más	??:r
b1:nous	U@BQ
b1:of	>L?g
b1:om	BS:[
b1:op	QIg7
b1:opzeggen	^B@F
b1:opzegtermijn	AJDb
b1:party	aMMA
b1:pay	LDJa
b1:payable	InE1
b1:per	G9<i
b1:più	A92t
b1:plazo	/Fl<
b1:plus	J58f
b1:por	<IXT
b1:preaviso	hEF9
b1:preavviso	XC:Q
b1:préavi	Z>6P
b1:périod	=JO[
b1:que	[=6U
b1:reconduit	DLAd
b1:renew	6I9w
b1:repart	BK9k
b1:report	D?Ld
b1:rinnova	BN@d
b1:se	B6;k
b1:sich	6I:r
b1:sie	a6BG
b1:sont	D?Ak
b1:telken	CK>e
b1:ten	T?EV
b1:term	=g[0
b1:termijn	b@TC
b1:termine	4N:^
b1:the	M>0g
b1:to	aIDB
b1:u	Ig0D
b1:um	8J>k
b1:up	=7T^
b1:vale	@DNV
b1:verlengd	:L^L
b1:verlängerung	CLIa
b1:wieder	<FDj
b1:wij	BFJc
b1:wir	[66T
b1:wird	L8YZ
b1:writ	I>Mf
b1:ya	<H?h
b1:you	L8L]
b1:{x}	N9j:
b1:¤	FN1b
b1:à	ZB=R
b2:#	5^"f
b2:%	FZa9
b2::	?"Mj
b2:;	0BWh
b2:and	3QSV
b2:are	GU8Y
b2:au	OX9N
b2:be	;PBa
b2:cliente	LKFa
b2:da	B?Al
b2:danach	CMHa
b2:dat	E?Ch
b2:del	a>]A
b2:di	YJ5S
b2:die	C3Md
b2:door	<K?h
b2:du	<<Ck
b2:e	Bc6I
b2:een	^7HO
b2:eine	RW]>
b2:either	aMMA
b2:el	L@F_
b2:en	8f.R
b2:er	A=XV
b2:es	IGCb
b2:est	63eM
b2:for	6<-~
b2:il	UYU@
b2:in	824~
b2:is	9PMW
b2:ist	Lea5
b2:it	LD;e
b2:je	Te9@
b2:krijgt	><Gh
b2:kunt	IDMb
b2:le	+MV_
b2:moment	@LL]
b2:more	JDIa
b2:no	ED:b
b2:non	DV5a
b2:notice	lJ>7
b2:of	^7QS
b2:on	>F:p
b2:op	9G2q
b2:per	cEW9
b2:period	BMAd
b2:please	WeK8
b2:por	O?-b
b2:que	d<<E
b2:renew	>NGf
b2:se	.QWR
b2:sera	@CAh
b2:si	/7W]
b2:sich	8K?l
b2:sie	IF9b
b2:te	KS>U
b2:tell	DJNa
b2:term	?9Of
b2:the	bAQ>
b2:to	3U6a
b2:u	NKaD
b2:una	[2aE
b2:unles	hLN9
b2:uns	hBH?
b2:va	MK7^
b2:vanno	H?If
b2:vengono	HACg
b2:verlängert	=LAj
b2:von	D?Kh
b2:voor	ZC[@
b2:vous	;c/K
b2:wij	@?Ig
b2:wordt	JKk5
b2:y	?Y8S
b2:you	O1[Y
b2:your	]0AT
b2:{x}	MK-h
b2:¤	BV5_
b2:à	B,N^
b2:è	2:Aq
b:#	9VaH
b:%	5SKR
b:;	>NFa
b:aan	PP8Y
b:aangegaan	HLi7
b:ab	3Z;Z
b:ablauf	;JJh
b:abo	Y@UH
b:about	L4:j
b:account	XT6O
b:afbetalingsplan	BGCg
b:after	3R?a
b:again	J9Bm
b:agreement	FCj=
b:al	9>)y
b:algemene	G=aO
b:alla	588|
b:alle	N;.l
b:almeno	Z?:P
b:alor	>4dD
b:als	X/4]
b:altri	<U+c
b:am	=DUT
b:ander	UF@S
b:annuo	JI5k
b:année	]XJ?
b:another	>I1p
b:ante	447{
b:antelación	gB3?
b:any	SG@W
b:apply	8IHj
b:aprè	:G7g
b:are	-Q,n
b:arrendamiento	FKcA
b:as	bIBE
b:ascensor	JE?e
b:así	4G;r
b:at	f//O
b:auch	OhW4
b:auf	,IbQ
b:aus	;YYG
b:automatico	]H<O
b:automatisch	OK:a
b:automáticamente	NK6f
b:aux	HC5k
b:avant	0B;r
b:avanti	aG>T
b:avez	7OZK
b:avis	i4:=
b:avisa	ALMa
b:aviso	d8=D
b:avviene	>X=V
b:avviso	7HFk
b:back	7=?u
b:bailleur	=IDg
b:baja	[82M
b:bank	EFCe
b:be	4JOa
b:been	>C/w
b:before	?LJa
b:bei	Q01g
b:betaal	NfN:
b:betal	LcL?
b:betrag	EhJ:
b:beträgt	@De@
b:bewaar	AD9n
b:bezwaar	M8Mi
b:bill	>aFH
b:binnen	/b.T
b:bis	?=;q
b:bitte	JU;T
b:bleibt	?F<k
b:blijft	;>6r
b:blijven	B?;o
b:bond	G=Ha
b:brauchen	dC@?
b:brief	iAB<
b:c	?JFf
b:cada	:>@n
b:can	9>UZ
b:carencia	EC4m
b:carri	FMDd
b:carry	@NKd
b:carta	eIC@
b:carte	?5@r
b:cas	<9Dp
b:caso	a69W
b:ce	VC9Y
b:certificat	GI>g
b:change	=JIh
b:chaque	XU4P
b:charg	D8Bn
b:chi	gS,@
b:ci	T]+H
b:claim	HFHd
b:client	WR8S
b:cliente	A@4j
b:cobertura	@>9r
b:come	9<V]
b:como	8;ZX
b:complaint	JAJd
b:compte	T?DY
b:comptez	F>Aj
b:comunica	mJ?7
b:con	k9L?
b:conclu	BJh9
b:condition	XXR?
b:condizioni	WVZ?
b:congé	fB8A
b:conservé	DECd
b:continu	^K<I
b:contrario	oJK1
b:contrat	E=_L
b:contrato	5:ZZ
b:contratto	2@bQ
b:courrier	MG@X
b:cuando	=IHf
b:cuenta	>;@l
b:d	EL5c
b:da	PK0_
b:daarna	CU-_
b:dal	;<Va
b:dan	NF8^
b:danach	08R_
b:dann	IX4T
b:dans	BV6W
b:dat	bT+G
b:daten	E>Hg
b:de	7QQY
b:debe	eYA7
b:del	O/V[
b:della	E=>l
b:delle	gDU9
b:dem	Y7ZK
b:demande	WD<R
b:demeure	DcGA
b:dentro	5U3X
b:denuncia	E2>r
b:deposit	H>Hd
b:deposito	HG?d
b:depui	M94q
b:der	3<Oh
b:derzeit	BFAe
b:des	95=r
b:descuento	Cb9K
b:desistir	GLCa
b:despué	7@<q
b:deuda	K@?f
b:deux	T7:h
b:deve	[4GX
b:deze	B?XU
b:dice	_G9O
b:die	A>Ta
b:disdetta	l8I;
b:disdetto	aNEG
b:dispone	Fm>5
b:dit	@G?c
b:doce	MHe:
b:doen	EE;e
b:doet	kDA6
b:doit	a4Ed
b:donné	gA=D
b:door	5B5u
b:dopo	3/Wa
b:dos	J>?j
b:droit	>AcJ
b:dura	9:bF
b:duración	;@s0
b:durante	<?4v
b:durata	09q6
b:durch	=;Im
b:durée	49r5
b:duurt	;Aj:
b:défaut	PdH=
b:déjà	EDGe
b:délai	YU*P
b:día	9DFl
b:een	a?<T
b:eerste	N>[J
b:ein	7]7X
b:eine	JhV9
b:einer	Z?CO
b:einhaltung	gGK9
b:elke	@=:s
b:elle	^=JJ
b:en	GV1^
b:end	DJ>h
b:ends	NJ>[
b:ensuite	UA.b
b:entenderá	?MEe
b:entro	3^.T
b:equipo	F:S_
b:er	R:Fa
b:es	Z=a<
b:escrito	aI@B
b:ese	@H>k
b:essere	;<Fk
b:est	J.XX
b:esta	G2Sb
b:et	SJ;W
b:etwa	>IEi
b:euro	7ONT
b:every	?F8q
b:extend	SH=X
b:factura	8WHP
b:fall	q596
b:fare	?aCG
b:faut	fC:<
b:fermo	FG?h
b:fin	aH?E
b:fino	7=8q
b:for	@;Rb
b:frai	>]IP
b:free	8IEj
b:frist	ZL2O
b:from	aC<H
b:further	L_2M
b:für	F>QX
b:gaat	?DOZ
b:garanti	J<Aj
b:garantie	H@7p
b:garantía	FA:m
b:geef	=AIg
b:gegen	G8Jl
b:geht	eG>B
b:get	<EFj
b:gilt	Q8]F
b:give	Z6<Q
b:giving	>LLe
b:go	LKCa
b:graag	R;=X
b:grati	JJHa
b:ha	2=]S
b:haben	:5Jg
b:hace	7.:|
b:had	^8=L
b:has	a:@V
b:hasta	2C@w
b:hat	W>a>
b:have	Y44]
b:hebben	7B^L
b:heeft	GaX=
b:hiermit	Bh[2
b:hire	;HbG
b:huur	7KPa
b:huurder	H>@h
b:höchsten	>EBl
b:i	FF@a
b:ihnen	.Z7a
b:ihr	]<^?
b:ihre	<I6i
b:ik	]@WD
b:im	;a=I
b:inachtnem	dI;A
b:initial	CHf=
b:innerhalb	6[>O
b:innert	De?A
b:internet	DaY:
b:into	X>GU
b:invitiamo	NgK8
b:is	4NP[
b:isn't	QaG@
b:ist	+]aG
b:it's	_<5L
b:jederzeit	6FBm
b:jusqu'au	QB4[
b:jusqu'à	?FLc
b:kan	N=8_
b:kann	V=EQ
b:keep	YEa;
b:klachten	J/Fs
b:kommen	aaK:
b:komt	BE>e
b:krijgt	0c6U
b:kunt	=>Eq
b:kwijtscheld	M=Je
b:können	O3?a
b:kündigung	HE6a
b:kündigungsfrist	a?5G
b:l'abbonamento	;AaK
b:laat	Y:@Q
b:landlord	@VKW
b:las	GH(i
b:last	7<]O
b:laufzeit	I5f@
b:law	@@[R
b:le	QN;X
b:least	a>=K
b:leest	8Gp0
b:lei	9?6u
b:les	0R2f
b:less	hAI?
b:lettre	ZH?L
b:like	LEaD
b:livraison	H4Mm
b:lo	W@*W
b:long	bMCE
b:look	JK:h
b:loopt	:CWU
b:looptijd	CHn3
b:los	1X"a
b:läuft	1E_N
b:maand	AMJc
b:maar	lH]-
b:mail	j62D
b:mancanza	_^C>
b:massimo	B@Ai
b:may	7ADs
b:me	s008
b:mediante	fLK;
b:meet	=GAj
b:mehr	]?VD
b:meld	FA?f
b:melden	D?Hg
b:member	aIHF
b:meno	aKF@
b:merci	VbF<
b:met	O8DW
b:mezzo	kME6
b:mindesten	FACd
b:minimum	7>_J
b:minsten	T>8W
b:mismo	P<XN
b:mit	TN(W
b:moet	XW?K
b:moin	W63Z
b:moment	2GIm
b:momento	.GFq
b:month	<KHi
b:more	F@Bh
b:muss	^;>L
b:must	aO;H
b:más	I34n
b:máximo	@BAg
b:médical	FI?f
b:mínimo	Q@]C
b:nach	%S5h
b:nada	T;DY
b:ne	X7OS
b:need	]D@I
b:net	Ak2;
b:neue	?GCi
b:new	1<aS
b:next	PG<[
b:nicht	jFBB
b:niet	_P1K
b:no	e%BO
b:noch	U<KV
b:nog	/]*V
b:noleggio	?F^I
b:non	TS?M
b:nos	^T;H
b:nosotro	<EO_
b:not	^Z:B
b:notice	l<9=
b:notificación	aKJB
b:nouveau	9G;n
b:nouvell	ILAd
b:nuevo	E<@m
b:numéro	I@[P
b:nur	M9aG
b:obra	A=8l
b:oder	]W>B
b:of	T<^G
b:off	;0]^
b:oggetto	DEn2
b:ogni	;D/w
b:ohne	3Z.c
b:oltre	?XBU
b:om	?G4d
b:once	@7Bp
b:ons	[9YC
b:onze	E6VV
b:ook	9<:s
b:op	C?Fd
b:opnieuw	AI;l
b:oponerse	kML4
b:opzegg	ZK?O
b:opzeggen	k?;<
b:opzegtermijn	L98a
b:otro	a@4O
b:ou	KM7a
b:our	;TKX
b:out	CCAe
b:over	584|
b:overeenkomst	8IgB
b:pagamento	Bd?@
b:pago	CaAD
b:paid	HbBD
b:paiement	>QAT
b:par	hN2D
b:para	l?*H
b:part	XA<Q
b:parte	:;[Y
b:parti	aJHB
b:partir	>?>n
b:party	]XL@
b:parviendra	DAJg
b:pas	U6PR
b:pasado	H@Je
b:passé	Dd;K
b:pay	JAHc
b:payable	HsE,
b:pec	kD:=
b:pendant	<6?p
b:per	[8KQ
b:periode	SH8a
b:periodo	/AO]
b:permanencia	9Ck;
b:período	ALIb
b:petit	OH7e
b:peut	19C}
b:piano	D@=g
b:plan	HE?c
b:plazo	PLm2
b:please	ApB>
b:plus	R3IZ
b:podrá	7<Ep
b:policy	>CaM
b:por	P8YN
b:possible	;HAk
b:possono	>CKb
b:pour	F@VU
b:preaviso	bCBB
b:preavviso	NA5^
b:presente	AR<a
b:prezzo	=FN]
b:prima	A?N_
b:primero	HBAf
b:prorroga	TH6Y
b:prorrogado	FMCb
b:préavi	o5%@
b:prévenir	5FDm
b:prórroga	eFHB
b:próximo	Ye==
b:pued	7AAn
b:puede	B8@m
b:può	9U9_
b:qualsiasi	9JHg
b:quando	3HBm
b:que	[6ON
b:queda	2;^N
b:qui	b:V>
b:raccomandata	g[E5
b:rate	Y<3]
b:reach	Z]K>
b:rechnung	=eE@
b:recibo	AZ<R
b:reclami	J@F_
b:recommandé	uHG)
b:recommandée	hID7
b:reconduction	OB<^
b:reconduit	]G5T
b:recour	G?Id
b:remain	?K?l
b:rendez	>@Ih
b:renew	[H7X
b:renewal	7HHl
b:renouvelé	SK9Z
b:renovado	ZL>O
b:rent	>Q=d
b:rental	AIIc
b:renueva	aI8P
b:repart	PJ6d
b:report	C>Kf
b:resta	CG=k
b:reste	H@De
b:return	J7El
b:ricorso	I7Bn
b:rien	B;:m
b:rinnova	QK:[
b:rinnovato	:MEh
b:rinnovo	aE6Q
b:rinuncia	gKF:
b:roll	TH-c
b:règlement	NaZ7
b:réception	fIJ;
b:réclamation	I?Eg
b:résiliation	jKC7
b:s	]@9P
b:sagt	dLJ<
b:salvo	tED.
b:same	gLE:
b:sans	6N>d
b:sarà	I7Di
b:sauf	mA?:
b:scadenza	QG=Z
b:schriftelijk	o5C<
b:se	JBBa
b:seit	FAAi
b:selbst	=KVS
b:sera	C61r
b:serve	aMG@
b:service	EFCg
b:servicio	a8BO
b:setzt	SL?X
b:shall	>KEf
b:should	E:Hm
b:si	a;AO
b:sich	Q93h
b:sie	_O&N
b:sigue	aG3M
b:sin	?:Bk
b:sind	0KR_
b:siniestro	E99l
b:so	a:>J
b:sofern	aLHA
b:sola	D=Ej
b:solito	KCFa
b:solo	fB@A
b:son	a4;J
b:sono	9TbA
b:sont	2Z9U
b:sous	;Q<]
b:souscrit	JMaA
b:spese	?YCT
b:stand	G=@h
b:stillschweigend	GLCa
b:stilzwijgend	VH.a
b:stoppen	cEX8
b:su	I7M]
b:sua	?EPW
b:subject	CA7j
b:successive	<K9n
b:suo	CB8m
b:sur	M5@a
b:suspension	CICd
b:tacitamente	DNEa
b:take	>,Nv
b:tard	Z?BN
b:tegenbericht	[J?P
b:telken	]A(Y
b:tell	O7G_
b:ten	PP?U
b:tenzij	lAC;
b:term	%Mo9
b:termijn	c@QD
b:terminat	cMM=
b:termine	S[0K
b:terug	M5Lk
b:than	K<;e
b:thank	MMAa
b:that	*aCU
b:the	U?LQ
b:then	TE/a
b:they	9C?o
b:this	D:Eg
b:ti	@E<j
b:tiene	2I8j
b:time	J^=N
b:toch	N<Ae
b:tot	H97j
b:tous	L@Eg
b:tout	45>w
b:toute	^9@L
b:trascorsi	E4Ap
b:tu	aAg5
b:tutto	=7Ra
b:tácitamente	AK7n
b:término	HIcA
b:uiterlijk	[C<O
b:um	VH;[
b:un	_T?D
b:una	]#KS
b:und	YJ.W
b:under	=FL_
b:une	[6UN
b:unles	|P@&
b:unpaid	J]=J
b:uns	p3:>
b:unter	gFK:
b:until	RH?X
b:upon	MG>]
b:us	[<5V
b:usted	QX6L
b:uw	17Jg
b:va	ZC-[
b:vale	0*[Q
b:vanaf	AG=i
b:vanno	C=>o
b:vanzelf	DCbB
b:vast	?EaC
b:vencimiento	>h<A
b:vengono	HACg
b:verhuurder	4HDl
b:verlengd	ZGV@
b:verlängert	VG9[
b:verlängerung	1HDr
b:vertrag	@AYU
b:vez	B9Dp
b:via	B?XP
b:vigencia	RBg8
b:vigente	=E:m
b:vincolo	>DZL
b:volta	<F8q
b:vom	:<Jh
b:von	HU@S
b:voor	G7WS
b:voortgezet	OK8a
b:vos	;8Jk
b:votre	_%g7
b:vuole	lD=5
b:wait	II:j
b:was	@:SV
b:we	Y0,^
b:we'll	5^PL
b:weer	NA2k
b:weitere	>HDi
b:wel	aHFC
b:wenn	fTB;
b:wer	O=:Z
b:werden	DECd
b:which	6FTZ
b:who	TF>Y
b:wie	KP2^
b:wieder	G@:f
b:wil	]X?@
b:will	=H7k
b:wir	:]?[
b:wird	SYR@
b:wish	bLJ?
b:with	7>Pg
b:within	:W<Y
b:worden	?B<l
b:writ	u=G1
b:written	jJJ7
b:wurde	6EbH
b:ya	GF;g
b:year	cDAC
b:you	J@ZS
b:you're	?EbD
b:your	F=jC
b:zahlung	?^HI
b:zeggen	HC;a
b:zij	:K=k
b:zijn	Uc?@
b:zit	BE=k
b:zonder	NE;_
b:zu	96;s
b:zum	a=;I
b:{x}	V;D]
b:¤	;aER
b:à	ac0F
b:ça	R[S@
b:è	@DO_
b:écrit	Y=ER
b:été	@?aI
b:être	H6Em
bb:# #	@:YS
bb:# %	;SMO
bb:# and	@>YP
bb:# de	FAd?
bb:# der	J8YZ
bb:# die	BJg:
bb:# if	NeK<
bb:# per	G[?S
bb:# {x}	J9:n
bb:# ¤	:cAI
bb:. #	9STR
bb:: #	F7aN
bb:: {x}	2=1{
bb:a further	1a3U
bb:a los	>'<~
bb:a mezzo	kME6
bb:a été	AFbE
bb:after that	;KLh
bb:al {x}	>J9j
bb:and renew	UJ?W
bb:and you	=KIg
bb:art .	N7PX
bb:at least	a>=K
bb:automática por	BMEb
bb:automáticamente por	FL7k
bb:avec un	>^ZD
bb:avis de	c9=B
bb:aviso de	N?Aa
bb:bail est	XNY?
bb:be return	L@Lc
bb:bedrag binnen	MhL8
bb:bei uns	eDG?
bb:bij de	L9Hj
bb:bis {x}	VF7Y
bb:by giving	=KLe
bb:cas de	@DGf
bb:caso di	DDCb
bb:con preavviso	HH;a
bb:con raccomandata	]_L8
bb:con una	jBa/
bb:conclu pour	DKg:
bb:condition de	]]D;
bb:congé donné	dKD>
bb:contract ends	DMDd
bb:contrario con	hML7
bb:contratto si	IL9d
bb:dans les	=Z=R
bb:de baja	XB9O
bb:de eerste	B?[K
bb:de factuur	M7Kj
bb:de la	9JcF
bb:de los	AU?R
bb:de moin	AF@f
bb:de nous	XaG9
bb:de overeenkomst	=KdD
bb:de régler	McM;
bb:de votre	JLCa
bb:de {x}	<EMc
bb:del {x}	EI8k
bb:dentro de	:W6T
bb:despué de	CCBh
bb:donné par	eJF<
bb:duración de	FKh8
bb:durata :	AFj5
bb:durata di	AFo2
bb:délai de	ZT/K
bb:een termijn	jB=C
bb:einhaltung einer	cLL=
bb:el plazo	?X5U
bb:el servicio	a8EU
bb:el {x}	34Ta
bb:en cas	FBGe
bb:en demeure	JaKB
bb:en el	EH>a
bb:en los	=fC?
bb:en un	=9=o
bb:en wordt	RM=[
bb:ends on	ALCf
bb:er nicht	e@IF
bb:er verlängert	DMEa
bb:es de	=CVU
bb:es por	GLg:
bb:est de	^B5H
bb:euro #	HK7_
bb:extend by	<JAj
bb:for a	8DaJ
bb:for another	FK5h
bb:for successive	=L;l
bb:for the	4@?u
bb:for up	KHDd
bb:for {x}	aJEC
bb:frist von	[O:I
bb:from you	iHI8
bb:garantía de	LJ@c
bb:give you	-9Ay
bb:ha durata	GLc>
bb:haben sie	D;El
bb:if you	:/^^
bb:il contratto	;D^N
bb:il {x}	F;d@
bb:in caso	EEDa
bb:in writ	m=H9
bb:inachtnem van	dI;A
bb:innerhalb von	:W?R
bb:is extend	<KBi
bb:it is	@UBX
bb:it will	EMGb
bb:it's been	EF<i
bb:jederzeit mit	-GBs
bb:jeweil um	RL>Z
bb:jusqu'au {x}	RD5Z
bb:krijgt u	C6Fo
bb:kunt u	ACHj
bb:können sie	EDKc
bb:la cobertura	CEBh
bb:la prórroga	mLK3
bb:laat het	Z<HO
bb:las obra	CB9i
bb:las part	fNI:
bb:laufzeit bis	^G9Q
bb:le bail	:LS]
bb:le délai	SI:V
bb:le préavi	gI?;
bb:le {x}	Y3^E
bb:less than	iKJ9
bb:lettre recommandée	fJD9
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	:CFh
bb:mehr als	;CIk
bb:membership runs	HNGa
bb:merci de	VcI:
bb:met inachtnem	dI;A
bb:moin de	7?;o
bb:momento con	?JKb
bb:more than	DADj
bb:must be	?7Gr
bb:must give	CJHa
bb:más de	?>:q
bb:nicht mehr	cK[7
bb:nicht mit	lML3
bb:not less	hKK:
bb:o pec	hJK7
bb:of your	8KNd
bb:ohne kündigung	>KBg
bb:om de	BD:e
bb:on the	JM<e
bb:on {x}	3DXV
bb:op de	TD1c
bb:op met	RI?T
bb:op {x}	=:Oc
bb:paid within	MgN9
bb:par lettre	dLI9
bb:par périod	=JO[
bb:par écrit	_=GK
bb:party give	aMMA
bb:pay within	LDJa
bb:payable within	LjI6
bb:per altri	5?.w
bb:per {x}	KJ<a
bb:period of	2OUT
bb:periodo de	BH6n
bb:più di	A92t
bb:plazo de	CL+c
bb:please pay	LcL>
bb:plus de	@6:s
bb:por otro	FG>c
bb:preavviso di	WE;R
bb:prorroga por	PJ<Z
bb:préavi d	?LJc
bb:préavi est	YH=L
bb:può essere	C?Hj
bb:périod de	>KO[
bb:que no	aD@P
bb:raccomandata o	dKK;
bb:reconduit pour	NL@a
bb:rendez vous	FFJa
bb:renew for	LH5g
bb:renew unles	gLM9
bb:renovado por	@NDe
bb:repart pour	BK9k
bb:rinnova di	OM@Z
bb:runs until	@MDh
bb:salvo disdetta	_ON?
bb:se ha	<E6p
bb:se non	R=BZ
bb:se prorroga	PH6]
bb:se renueva	UJ9W
bb:sera reconduit	EMEa
bb:setzt sich	BL@g
bb:si rinnova	KL:a
bb:sich um	LI8b
bb:sie können	X>KQ
bb:sont conservé	HGHa
bb:stilzwijgend verlengd	8L;l
bb:successive period	@L>h
bb:suspension possible	DLFa
bb:telken met	PF:a
bb:tell us	C7Jk
bb:term :	DjI6
bb:term of	ABl8
bb:termijn van	eA6I
bb:termine di	MO5W
bb:the contract	ENJa
bb:the last	@B8p
bb:the renewal	8LJi
bb:to be	8TCY
bb:to you	:T>Y
bb:tous les	L@Eg
bb:tout moment	:JJd
bb:tácitamente por	AK7n
bb:um jeweil	=J?g
bb:um {x}	cMK:
bb:un plazo	MT5T
bb:una antelación	oHB2
bb:una vez	EEFg
bb:und ist	<^IO
bb:und verlängert	AMDd
bb:unles either	aMMA
bb:unles you	nLL2
bb:unpaid for	MKCb
bb:unter einhaltung	gGK9
bb:until {x}	SK?W
bb:up to	?V<U
bb:van de	?6+t
bb:van een	aLI?
bb:verlengd met	5MaK
bb:verlängert sich	JI8f
bb:verlängerung um	AKHc
bb:vous avez	?T?W
bb:vous parviendra	DAJg
bb:we may	CJMa
bb:we need	rJK.
bb:wenn er	[@JO
bb:wieder für	<FDj
bb:wordt stilzwijgend	JL:a
bb:writ within	C<Mk
bb:y a	@D7m
bb:y se	MA=^
bb:you give	cLM>
bb:you have	L=7l
bb:you may	@MMc
bb:your account	PP;U
bb:zahlbar innert	McK<
bb:{x} ;	KE:]
bb:{x} and	AFIc
bb:{x} con	@<j;
bb:{x} danach	AL?g
bb:{x} de	2JHp
bb:{x} e	MG.h
bb:{x} en	@D/u
bb:{x} et	ZG/[
bb:{x} kündigungsfrist	aK>G
bb:{x} pour	Baa9
bb:{x} salvo	iMK6
bb:{x} und	UJ;W
bb:{x} unles	rKJ.
bb:{x} y	3B9t
bb:à la	C<Ff
bb:è di	HId>
f:!	b<UD
f:#	?NRT
f:%	@BGa
f:.	GELa
f:?	3<Za
f:a	=jPC
f:aan	Oa4Q
f:ab	?TRU
f:abbuchung	?Ad@
f:aber	X;@Q
f:ablauf	4=_N
f:abonnement	987o
f:account	4>]Q
f:agreement	cF@D
f:ahí	>ZaB
f:al	<aSI
f:all	]]F>
f:alleen	X@?R
f:almeno	EHCc
f:also	:@Kb
f:altri	VC?a
f:am	a:BM
f:an	O7,j
f:anche	?3*|
f:anno	FBGb
f:annual	9O>d
f:annuelle	aGQ<
f:année	Q?NS
f:another	?BdB
f:ante	8NSU
f:anticipación	F=R[
f:any	=a:S
f:app	f8<J
f:are	>NNZ
f:arrêter	ABe>
f:as	5Uj8
f:assuranc	IaHC
f:assureur	AA?i
f:at	@T]G
f:atentamente	>C4o
f:auch	U8N]
f:aussi	ABHd
f:avant	R6aG
f:avec	:>Lf
f:avez	5=ZT
f:año	AH;k
f:b	[L8Q
f:back	NF<_
f:baja	R@TO
f:balance	V@?[
f:bank	LR>X
f:be	AaIL
f:before	;>UV
f:beginnt	AB>h
f:bei	K_;M
f:bescheid	;E7n
f:betaalt	BhU8
f:betal	8;?r
f:betalen	Y>DS
f:bien	I>9b
f:bij	I5#x
f:binnen	U?VM
f:bis	HT7]
f:bitte	BU+a
f:bleibt	ZU6M
f:blijft	KV:X
f:bonne	O?9]
f:buon	GE:h
f:by	=77w
f:c'est	CVb<
f:cada	X0ZO
f:call	e:?@
f:cambia	@Gh:
f:can	8bMH
f:canone	VA:[
f:card	F-Mt
f:casa	]@5K
f:ce	SaT;
f:cette	>HP[
f:change	BLFd
f:charg	A@YV
f:chat	i>D<
f:chi	1<Hh
f:chiuso	DIFd
f:ci	D35t
f:claim	G=<i
f:client	>Z:W
f:cliente	P6PZ
f:clos	MG=a
f:cláusula	K;Ed
f:code	Y_D?
f:come	=<XY
f:compagnia	TV>S
f:comunidad	HC=i
f:con	>VRO
f:conforme	CC?j
f:consommation	KJDa
f:consumer	?HZN
f:continue	TF@X
f:contract	?DYM
f:contrato	=AKb
f:contratto	<N^M
f:copie	T<Ca
f:cordiali	;;[T
f:cour	aQ?J
f:cover	HaDC
f:cualquier	PD@V
f:cuenta	:S3_
f:cuota	_9>Q
f:cure	ZH8_
f:customer	Ka?R
f:d	5HK^
f:d'hiver	8BHm
f:daarna	X[d2
f:dag	>R8f
f:dalla	Z[]9
f:dalle	UA=[
f:dann	LU7U
f:dans	;YaA
f:dass	@IDg
f:date	IG<c
f:debit	QkL;
f:del	=9T^
f:della	/9bN
f:den	YH/V
f:derecho	G<Fg
f:des	>ZGT
f:despué	Ea^>
f:deuda	PfE9
f:deux	@DTa
f:deze	-HLh
f:diciembre	Q6La
f:die	Q^2P
f:direct	QkL;
f:diritto	AS8b
f:disdetta	C@aE
f:do	:ad9
f:don't	_6QD
f:donné	]<UM
f:dopo	]T4J
f:dos	]<a<
f:dossier	a<N]
f:drop	?WAa
f:due	DgIQ
f:durante	:F[V
f:durch	<X>S
f:durée	M5M_
f:dès	>ARc
f:défaut	WmI/
f:délai	GT=T
f:día	R6bD
f:e	ImL<
f:een	QV:Q
f:ein	Tb6C
f:einde	8JJc
f:eine	<R:a
f:einen	OJ>^
f:elle	@HYR
f:ende	F8cG
f:ensuite	B^f2
f:er	R<iB
f:es	a[?E
f:escrita	FFBb
f:escrito	B=h>
f:ese	D[d6
f:essere	?AGk
f:est	_WM>
f:esta	[_S4
f:está	?r=0
f:eur	0lZ6
f:euro	J_U@
f:even	@Z7R
f:expir	KJaA
f:factuur	8=ZZ
f:faire	B?Jb
f:fee	>UAW
f:fees	:XRX
f:fermé	RB=a
f:fianza	JD>a
f:fin	Q6YK
f:finish	Q>5f
f:fino	a>MM
f:firma	P<TT
f:first	<@aM
f:fixed	LW8Y
f:foto	E>Ig
f:frai	0]5Z
f:free	ED@e
f:freundliche	[M@J
f:freundlichen	AGGf
f:frist	VQ[@
f:from	I8[N
f:gaat	eTT;
f:garantie	X[<E
f:geen	Z//n
f:gegen	LZ;N
f:geht	Ba9O
f:gekündigt	=9WW
f:geld	?@8k
f:geldig	RG7a
f:geldt	M@YM
f:genügt	aGa9
f:gesloten	F??n
f:gilt	^NZ=
f:gli	EU>]
f:grati	8S1^
f:groet	c7>D
f:grüßen	AGGf
f:h	3OGe
f:ha	<0Bp
f:haben	7/Xa
f:hai	=CbF
f:has	IE.m
f:hasta	9PYY
f:have	H3UW
f:hay	T?IV
f:hebben	AK:a
f:heeft	[R2Y
f:het	"TaZ
f:hoeft	[>NI
f:huurder	;KW^
f:if	A]6X
f:ihnen	B5Ff
f:ihr	a77P
f:ihre	QDaE
f:il	KFi>
f:importo	F8Eb
f:instalment	E]Z?
f:insurance	JAAb
f:invoice	L/Ds
f:it	=Tj=
f:iva	F:6n
f:jahr	Vd?=
f:jeweil	SDa?
f:junta	C<YR
f:jusqu'au	f.QB
f:kan	A>He
f:kann	?3=s
f:kantoor	G>Al
f:karte	JC7e
f:keep	<OUR
f:keer	:@Ak
f:keine	7@Y^
f:klachten	<<Ua
f:know	=ZYG
f:kosten	EVa@
f:kostet	8FFf
f:krijgt	:F6k
f:kunt	>>YT
f:kündigen	=BOe
f:kündigung	e@J@
f:kündigungsfrist	4Df>
f:l	=[<R
f:l'avance	JZ_;
f:la	G_>S
f:laatste	6Dh=
f:las	5UMZ
f:last	T=6b
f:late	HJ?f
f:le	?MVQ
f:leave	>GYO
f:lei	?<bG
f:les	2W7^
f:lettre	PLa@
f:ley	>V3c
f:lieu	D@Eb
f:lo	J_>L
f:loopt	9[h7
f:lot	MV@S
f:ltd	BCId
f:m	N4Pa
f:ma	aT5U
f:maar	DD=j
f:mail	^9PE
f:manutenzione	^>:Q
f:may	YP@O
f:me	b>CG
f:melden	<^IK
f:meno	E@Ka
f:merci	=M2h
f:met	?^UH
f:mijn	QBBa
f:mindestlaufzeit	@Je>
f:mit	5PYS
f:moet	DU=Z
f:moin	FDaJ
f:mois	V>PT
f:moment	U8KW
f:monitor	aJCD
f:multa	Na<D
f:must	K^^;
f:más	V]W:
f:même	[=TM
f:n'avez	DLaD
f:nach	CK>_
f:nada	R<YH
f:name	;PD_
f:ne	Lja-
f:need	A<;q
f:nel	DB8l
f:noch	A[8P
f:nodig	IH?d
f:nog	f=Z8
f:non	9XQN
f:nosotro	RWV@
f:noth	I7Nc
f:nous	IOaC
f:nouveau	7>ZT
f:novedad	IF?g
f:nuevo	GH@d
f:number	9IRU
f:nuovo	F=;g
f:o	0_DU
f:oder	?da7
f:of	K1P]
f:oficina	=BWT
f:ogni	GDEb
f:om	aY><
f:on	KRf;
f:one	^>e7
f:ons	X<Ca
f:onze	ZX7I
f:ook	Xa.K
f:op	6EZU
f:open	>5YT
f:opzeggen	Y>b>
f:opzegtermijn	RKh6
f:or	ZV:I
f:ore	@IHb
f:otherwise	UK^@
f:otra	B4aS
f:otro	W8VL
f:ou	BX.]
f:our	EA7j
f:out	U@[G
f:ouvré	U[S@
f:over	7MPY
f:owner	7PJ_
f:p	F0ZL
f:paga	A[6R
f:pagamento	aZ<C
f:pago	>T7^
f:paid	I-:y
f:para	NH6_
f:park	AN=a
f:part	X/TQ
f:partir	92Oe
f:pas	JaX:
f:pass	E=Aa
f:passé	NQ:V
f:pay	<<Le
f:payment	_G>M
f:pec	Dag5
f:per	2?Ta
f:period	>=aO
f:periodo	8:k:
f:período	LKc>
f:peut	9IJe
f:più	*c=P
f:place	?];N
f:plan	>@Pa
f:plazo	K^7P
f:please	?EaL
f:poi	A^9N
f:polizza	@Q;Z
f:por	F9VW
f:possible	CA=h
f:pouvez	IBGa
f:preavviso	S@XH
f:precio	8>An
f:presente	.ZOP
f:prezzo	P<DZ
f:prij	:G]J
f:prima	6MFb
f:prix	]E]<
f:prorroga	C=_J
f:prueba	Q>8e
f:próxima	]>>N
f:puede	<7Oa
f:put	<FAk
f:può	TG>Z
f:qr	8c8I
f:quand	?A@l
f:quando	UD_>
f:que	EGj>
f:queda	GX:U
f:quedamo	cLL>
f:qui	7?Ii
f:rata	>6Dh
f:recesso	I@Db
f:rechnung	PK>a
f:reclami	?GQ[
f:reconduit	SDc;
f:refundable	@ESY
f:remain	S]U>
f:remise	Q>EY
f:renew	>A<i
f:renewal	^T?G
f:rent	_PT@
f:rental	EBAi
f:reply	;CRU
f:resta	>?=p
f:reste	JBaC
f:revisión	X=FO
f:ricevimento	6IU]
f:ricorso	Ega4
f:rien	>LbE
f:rinnovo	bHf.
f:rispondiamo	@LVT
f:roll	GGi7
f:rule	aAS>
f:résiliation	V:^G
f:s	TF8_
f:saludo	AJGd
f:saluti	Z3UI
f:same	KEn2
f:sans	JT/Z
f:scadenza	9:RT
f:schriftelijk	8=^P
f:sconto	8>8r
f:se	4hJK
f:seguro	H<1p
f:sein	<<<q
f:senza	@X@W
f:service	WdV8
f:servicio	YaW:
f:si	4HUY
f:sie	)NFd
f:sigue	a@FQ
f:sin	DC6m
f:sind	ZPd6
f:sinistro	MK:c
f:so	92Bm
f:son	AFbE
f:sono	]W=B
f:sont	d9II
f:sous	=CVX
f:spese	FsE-
f:spätesten	;OPT
f:staat	RW9P
f:stilzwijgend	MBa@
f:stop	<[BR
f:sua	D:Cl
f:sul	DC6n
f:suo	L>>l
f:sus	X>:O
f:t	>BXR
f:tacite	aMY9
f:tacitement	TJa:
f:take	LR?T
f:tard	7HZO
f:tarjeta	HCaE
f:te	WK:Y
f:team	FI=c
f:tell	GFe?
f:tempo	<AAi
f:ten	C<SW
f:tenzij	AIcA
f:term	IBaE
f:terme	F<SR
f:termine	=_RF
f:tevoren	;FK^
f:textform	=C]U
f:than	<aEQ
f:thank	MH>]
f:the	Ib[=
f:then	=Xc;
f:there	@C9q
f:thing	IEIa
f:ti	3W1a
f:tiene	H4Hc
f:tient	I?Gf
f:time	5PVQ
f:to	=GP[
f:tot	U@FU
f:toute	@P<a
f:tutti	?EIb
f:u	SM=Y
f:uhr	a35a
f:uit	SeE;
f:uiterlijk	0@Qc
f:um	aFh6
f:una	C:XV
f:und	4Q1k
f:une	C2Hj
f:unit	CA:n
f:unles	JIi7
f:unpaid	JeE<
f:uns	W>PP
f:up	CPaE
f:us	E@gC
f:uur	C]>I
f:va	ZT>K
f:vanaf	;O8m
f:vanno	8EPa
f:vencimiento	K8ZO
f:vengono	W@EQ
f:verlengd	:CPb
f:vertrag	RaT<
f:vez	I9Ci
f:vi	JS@Z
f:via	4<.{
f:viene	7E>p
f:vol	C=P]
f:volta	LdI<
f:vom	C^@O
f:von	@M^G
f:voor	PCfC
f:voorwaarden	>:M^
f:vorher	>aID
f:vos	SXd1
f:votre	]A9X
f:vous	;O[P
f:vriendelijke	AEGc
f:we've	aEh4
f:weer	WW?L
f:weiter	[F_<
f:wenn	>EXT
f:werden	P9MZ
f:weten	@:WS
f:which	?VVK
f:who	DT;^
f:wie	Y[:Q
f:wieder	fFC<
f:wij	jOA?
f:will	<bGU
f:wir	@OMY
f:wird	H>Ga
f:with	PO)_
f:within	D9Mc
f:worden	FF6e
f:wordt	5UQ[
f:would	GN:a
f:wurde	D;Hk
f:y	7ag5
f:ya	:<Kl
f:year	@EbC
f:you	9KeG
f:you're	cJZ8
f:ze	C=aK
f:zelf	<?@l
f:zijn	L7RV
f:zit	aFc9
f:zugang	X;G[
f:{x}	OEaG
f:ça	MTa@
f:été	DG@a
f:être	>AFh
f:über	<TIV
ff:! !	^>EN
ff:# #	8LUS
ff:# %	@BGa
ff:# .	;aKO
ff:# a	@G]K
ff:# du	KaIC
ff:# eur	0fZ<
ff:# euro	DaLH
ff:# h	4P7i
ff:# uhr	a?6S
ff:# y	@He?
ff:# {x}	Y@5[
ff:% p	<7XM
ff:: .	4I8m
ff:: il	d::K
ff:: le	D6Qg
ff:: {x}	QEr-
ff:; in	H?WY
ff:; la	OE?_
ff:a #	3YHT
ff:a .	<4XN
ff:a las	6d8I
ff:a los	:<cD
ff:a partir	C<UV
ff:a su	QW7Q
ff:a {x}	@>8p
ff:ab {x}	:@ZU
ff:after {x}	>BO^
ff:al {x}	V1LY
ff:alle #	[=.a
ff:am {x}	a@@S
ff:an .	BQ?[
ff:ante del	G8Va
ff:any time	>XHS
ff:at any	9WGX
ff:au plus	?>Aj
ff:au {x}	2U9a
ff:avant le	C>N_
ff:before {x}	KJ@c
ff:bent u	[Y<G
ff:betalen .	H@Gc
ff:bis #	GC7m
ff:bonne année	FEFc
ff:cada {x}	a;IP
ff:can be	DIIc
ff:chiuso il	EJHa
ff:con la	S<YR
ff:con {x}	=/X]
ff:contratto si	LU^?
ff:cordiali saluti	<FaP
ff:dal ricevimento	6IU]
ff:dalle #	UA=[
ff:dan bent	_aL7
ff:dans les	Bc@G
ff:date .	I/Fr
ff:date :	@lJH
ff:days .	>KWU
ff:de antelación	CGDa
ff:de anticipación	F=R[
ff:de dag	?TC]
ff:de la	R8OY
ff:de las	S6ZM
ff:de los	eC>G
ff:de una	QF=_
ff:de usted	aaH9
ff:de votre	_E]:
ff:de {x}	B3>o
ff:del contrato	H8Ak
ff:del {x}	1FDj
ff:des assuranc	IaHC
ff:di {x}	K:VR
ff:direct debit	QkL;
ff:doet u	aWX<
ff:du code	LaJA
ff:du {x}	2X7]
ff:durante {x}	:F[V
ff:e il	Va?K
ff:e le	JA>a
ff:el {x}	cL3Q
ff:en cour	a/@Q
ff:en la	S38f
ff:en {x}	KU4V
ff:ende der	7>aL
ff:ese día	IDe=
ff:finish on	SH<]
ff:fino al	a>ML
ff:for a	?XMM
ff:for you	JHaC
ff:frai de	FcFB
ff:freundlichen grüßen	AGGf
ff:h .	JDIa
ff:have to	=BOa
ff:if the	UD8a
ff:if we	S@VM
ff:if you	DS,d
ff:il #	e?6V
ff:il canone	TA:]
ff:il contratto	EXc9
ff:il se	IGl4
ff:il {x}	B9aR
ff:in de	c74^
ff:in der	9[SL
ff:in the	PT?P
ff:in your	>IN_
ff:in {x}	X0MW
ff:is op	?_@G
ff:je in	aLT?
ff:jeweil {x}	YJb9
ff:jusqu'au {x}	j/JA
ff:klachten over	>BYU
ff:krijgt u	BO>^
ff:kunt u	D?YT
ff:l'avance .	J[]>
ff:la compagnia	TV>S
ff:la consommation	KJDa
ff:la junta	E>[M
ff:la polizza	@Q;Z
ff:la résiliation	P:YO
ff:las #	=V9W
ff:las part	F8UW
ff:last {x}	GEEd
ff:le contrat	EU;a
ff:le service	KaZ<
ff:le {x}	G-Ma
ff:les {x}	AcND
ff:lieu le	FC=h
ff:los {x}	N]_8
ff:m .	?<WX
ff:melden .	BbW>
ff:met een	T?<_
ff:met vriendelijke	AEGc
ff:met {x}	@Ug:
ff:mit der	>BDj
ff:mit freundlichen	AGGf
ff:must be	V]X<
ff:nach der	>9Eo
ff:nada .	H?NX
ff:nicht mehr	DI@h
ff:niet ?	FL8i
ff:niet op	@5Bm
ff:non deve	K8Ka
ff:not for	LJb@
ff:nous vous	4?Li
ff:of {x}	DHDe
ff:on a	=@?o
ff:on the	=f@C
ff:on {x}	LLaD
ff:op {x}	:#jH
ff:par lettre	JHaA
ff:par tacite	XM[?
ff:para que	CDCh
ff:pas de	=a;T
ff:per il	Xb;>
ff:plus tard	<NAc
ff:por escrito	C=eA
ff:por otro	FKaB
ff:pour {x}	]6WG
ff:prima .	?>Ka
ff:può essere	BHKd
ff:que no	CA>m
ff:que vous	HDf=
ff:reconduit tacitement	ZLY?
ff:roll on	HIe;
ff:salvo que	Iaa8
ff:se la	G=Ch
ff:se non	=[RL
ff:se prorroga	C=_J
ff:se termine	B=TP
ff:seguro de	L?=d
ff:si la	FC>h
ff:si no	Da;P
ff:sie nicht	JO6^
ff:sie sich	CJGb
ff:sie uns	A>?n
ff:sous {x}	>ER]
ff:tacite reconduction	XM[?
ff:tell us	LKd=
ff:termina el	a>HH
ff:termine le	B=TP
ff:than {x}	D_?J
ff:thank you	MI>a
ff:that you	GI>g
ff:the agreement	CJHb
ff:the box	LA@g
ff:the last	?EEi
ff:there is	JJFa
ff:to pay	AHKd
ff:to the	K<VO
ff:to {x}	X>?V
ff:to ¤	KH9j
ff:tot {x}	c02I
ff:tout moment	EBCc
ff:u het	A>L_
ff:uiterlijk {x}	8BFe
ff:until {x}	^E<L
ff:up to	8T8]
ff:van tevoren	@JAe
ff:van ¤	UKb=
ff:verlängert sich	LWa9
ff:vom {x}	7=Av
ff:voor de	I9Id
ff:vous avez	6A3r
ff:vous n'avez	DLaD
ff:vous pouvez	IBGa
ff:vriendelijke groet	AEGc
ff:we have	[E=W
ff:we may	UV?L
ff:we will	JjI<
ff:wij u	RH@Z
ff:wir {x}	A>Ak
ff:wird der	DBGa
ff:wird die	MU@S
ff:with the	<J@l
ff:within #	9GR^
ff:y el	>=:k
ff:y la	IgP6
ff:you .	AHaE
ff:you may	U;MU
ff:you pay	GA<k
ff:you tell	LKd=
ff:zum {x}	IHGa
ff:{x} #	3S=a
ff:{x} .	V>HY
ff:{x} :	M^Y@
ff:{x} ;	^T.M
ff:{x} a	A;aP
ff:{x} al	=8;u
ff:{x} auf	<@Bk
ff:{x} avant	B@eA
ff:{x} bis	>X=S
ff:{x} dalla	[a]8
ff:{x} de	1DLd
ff:{x} di	Q@ZM
ff:{x} e	;=ZU
ff:{x} en	4PBh
ff:{x} et	D]a8
ff:{x} in	UQ9U
ff:{x} na	<Y<[
ff:{x} nach	Y8Ja
ff:{x} no	F]>J
ff:{x} of	R:Ba
ff:{x} opzegtermijn	KMi8
ff:{x} ouvré	U[S@
ff:{x} per	<@Pa
ff:{x} pour	I>aK
ff:{x} prima	:>Gf
ff:{x} si	S>PS
ff:{x} van	?G8m
ff:{x} voor	<CeF
ff:{x} vor	;9Na
ff:{x} vorher	>bLB
ff:{x} y	00/~
ff:{x} zum	HYZ>
ff:{x} à	56_Y
ff:¤ .	CO:a
ff:à #	89=r
ff:à défaut	[nL*
ff:à l'avance	JZ_;
ff:à tout	EBCc
form:false false false	#JUi
form:false false true	&8Xn
form:false ours	,ETm
form:false theirs	CCDc
form:false true false	^H4Q
form:false true true	D>Na
form:true false false	J14i
form:true false true	~83"
form:true ours	~2):
form:true theirs	UH1X
form:true true false	Y9"_
form:true true true	~E5.
ka:after	;XJT
ka:amount	3j-H
ka:apply	71Sa
ka:before	c8AS
ka:bill	>n:>
ka:by	?af;
ka:can	0O8g
ka:closed	R5_E
ka:cut	PY7M
ka:dated	O_S>
ka:day	@_FK
ka:debit	Z_2F
ka:deliver	(a6V
ka:discount	K'Ay
ka:dunning	5[SQ
ka:ends	t5j#
ka:free	LD3e
ka:from	7a=R
ka:goeson	:3~1
ka:guarantee	GO/g
ka:if	<AcP
ka:instalment	D1aN
ka:insurance	Y3=^
ka:itself	5Dt:
ka:leave	<PaP
ka:money	-HMc
ka:month	"-N}
ka:new	?.4u
ka:not	<OTY
ka:owed	=_2U
ka:paid	7'Ti
ka:pay	;~(5
ka:period	m=b+
ka:permit	eGX7
ka:please	a5<L
ka:premium	=.;u
ka:price	1N<h
ka:received	6aQI
ka:refund	J02s
ka:renew	J=|1
ka:rent	CIAb
ka:send	LM5_
ka:starts	5YcA
ka:subscri	Z?1a
ka:thanks	UC@]
ka:trial	8;_M
ka:valid	FCdD
ka:visit	?R6a
ka:want	Y<SF
ka:we	OV?R
ka:within	Z:SN
ka:year	S=aA
kaa:after bill	JoK1
kaa:after ends	I3Jn
kaa:after goeson	IKi7
kaa:after not	@TXG
kaa:after tell	FaDC
kaa:after year	GHLa
kaa:after you	B=XR
kaa:already ends	fBHB
kaa:already not	^;?L
kaa:before already	mLK4
kaa:before cancel	hNM8
kaa:before ends	rE@6
kaa:before if	dH;A
kaa:before new	3HZa
kaa:before not	C;@c
kaa:before period	aMGA
kaa:before price	?LLa
kaa:before renew	jJ=G
kaa:before tell	aAGC
kaa:before year	WC@O
kaa:before you	Q6EX
kaa:by notice	<LXU
kaa:by you	9hW:
kaa:can cancel	>HUV
kaa:can not	;GDi
kaa:can you	HCCf
kaa:cancel by	DNFb
kaa:cancel goeson	lNK4
kaa:cancel not	BELb
kaa:cancel notice	?J_I
kaa:cancel tell	:JSa
kaa:contract if	JA8c
kaa:dated bill	FpB0
kaa:dated ends	bKH@
kaa:debit you	?FCh
kaa:ends by	5LTe
kaa:ends contract	aGW;
kaa:ends not	Z?NN
kaa:ends period	fMD:
kaa:ends rent	cLG>
kaa:ends tell	UI;Q
kaa:ends year	aK]7
kaa:ends you	a/FS
kaa:from received	Ba@J
kaa:from we	5D9s
kaa:goeson you	A@Ge
kaa:if goeson	8KaY
kaa:if lateby	UKa=
kaa:if not	A?]P
kaa:if renew	K@w1
kaa:if tell	<EUX
kaa:if we	RX?L
kaa:if you	O7ZO
kaa:itself renew	JCl5
kaa:lateby before	8EFh
kaa:lateby cancel	SF@S
kaa:lateby tell	=LYN
kaa:money year	DF?f
kaa:not before	)HQf
kaa:not by	U>TN
kaa:not cancel	6>aN
kaa:not goeson	?Kn3
kaa:not if	<GNd
kaa:not paid	@EEg
kaa:not pay	<_:K
kaa:not refund	RH=Y
kaa:not renew	4HXe
kaa:not tell	2EdH
kaa:not you	a^G:
kaa:notice tell	9DW_
kaa:notice you	bJGA
kaa:pay rent	>]LL
kaa:pay you	<UES
kaa:period if	YLa=
kaa:price money	=@Bk
kaa:renew contract	@LEb
kaa:renew itself	?Gl>
kaa:renew year	YLk/
kaa:rent before	:L?k
kaa:tell cancel	_KU@
kaa:tell not	MC;a
kaa:tell notice	LD=_
kaa:tell pay	<PF_
kaa:tell we	8K9i
kaa:tell you	5YZI
kaa:unless cancel	-HNi
kaa:unless tell	<ILc
kaa:want you	0E[U
kaa:we by	IeL>
kaa:we contract	RF@^
kaa:we tell	5FPc
kaa:within you	eCV9
kaa:year ends	ZK]<
kaa:you already	9DYW
kaa:you before	6EQa
kaa:you bill	<aIG
kaa:you can	8TG[
kaa:you cancel	:9cK
kaa:you debit	XO6R
kaa:you deliver	LaMB
kaa:you ends	_/a:
kaa:you form	@[VD
kaa:you from	:K>a
kaa:you if	=<Lh
kaa:you insurance	^=9[
kaa:you not	R6WM
kaa:you pay	Jd?B
kaa:you premium	VA<Z
kaa:you received	E?Pa
kaa:you renew	9KXX
kaa:you tell	=E;g
kaa:you we	Z<CR
kb:after	0U7j
kb:already	L5<i
kb:amount	-d?J
kb:apply	;BKf
kb:before	B<Ma
kb:bill	I~&+
kb:by	GP8a
kb:can	:65~
kb:cancel	z>%@
kb:closed	@MSV
kb:contract	C=|6
kb:cut	>A2n
kb:dated	@PeA
kb:day	O0/h
kb:debit	?UOM
kb:deliver	P'1x
kb:discount	<m,B
kb:dunning	TC<Z
kb:form	T'j=
kb:free	+5Jo
kb:from	CR<^
kb:goeson	Y78b
kb:guarantee	;/*~
kb:if	aG?M
kb:instalment	IF'l
kb:insurance	H,cL
kb:itself	[D1a
kb:leave	X(CT
kb:month	MR.X
kb:must	e1:T
kb:not	kK9D
kb:notice	f-"P
kb:offer	9-_M
kb:owed	=_)U
kb:paid	:b<K
kb:pay	2~0"
kb:permit	N1[N
kb:please	Or1@
kb:premium	=aBL
kb:price	"HJt
kb:received	JX9W
kb:refund	FM4_
kb:renew	eF"^
kb:rent	d+c;
kb:send	L5Bf
kb:starts	.0eO
kb:subscri	I?aL
kb:tell	u35H
kb:thanks	O=-m
kb:trial	87k;
kb:unless	}S.*
kb:valid	43jE
kb:visit	>TTP
kb:want	r@>7
kb:we	^B?U
kb:week	G<aS
kb:within	5h6V
kb:year	gMI@
kbb:after by	@INe
kbb:after ends	BIGe
kbb:after goeson	=JFg
kbb:after lateby	/T8j
kbb:after renew	=YE^
kbb:after we	KEIa
kbb:after you	0UST
kbb:already renew	aN@M
kbb:already you	N:Ca
kbb:amount money	@aVA
kbb:amount pay	@WHR
kbb:amount within	EiE9
kbb:apply tell	eFJF
kbb:apply you	<X[L
kbb:before ends	"F4~
kbb:before not	_I>G
kbb:before period	RI8Z
kbb:before you	&>Nn
kbb:bill pay	KpK/
kbb:bill tell	Z<KP
kbb:bill within	<WBS
kbb:bill you	>Z=P
kbb:by already	ND<[
kbb:by not	NV@T
kbb:by notice	hK==
kbb:by renew	UJ?W
kbb:by we	8;UY
kbb:by you	J86h
kbb:can by	JBIe
kbb:can cancel	IDBa
kbb:can cut	E>Dh
kbb:can from	?MMb
kbb:can not	=?Hh
kbb:can tell	S:FS
kbb:can we	>DDi
kbb:can within	F.Fu
kbb:can you	T-6e
kbb:cancel can	dKH?
kbb:cancel contract	6I8q
kbb:cancel lateby	]H?J
kbb:cancel must	fEH=
kbb:cancel notice	KD9]
kbb:cancel renew	?LCf
kbb:cancel tell	mZE+
kbb:cancel you	aU>H
kbb:contract by	Z>9S
kbb:contract goeson	@IRY
kbb:contract if	Y?BT
kbb:contract renew	BN3j
kbb:contract you	@9=m
kbb:cut can	CKDc
kbb:dated you	:7VW
kbb:debit money	FRa@
kbb:debit we	HEAh
kbb:deliver within	V:IX
kbb:ends contract	Q@6]
kbb:ends if	[I:P
kbb:ends renew	CMCe
kbb:ends tell	WY?E
kbb:ends we	DAKb
kbb:ends you	F/WY
kbb:from contract	BM=g
kbb:from ends	NI@a
kbb:from you	bM4D
kbb:goeson before	VI6a
kbb:goeson by	SG=W
kbb:goeson if	jLZ0
kbb:goeson period	^K>J
kbb:goeson you	aG=E
kbb:if bill	8R<^
kbb:if by	@]?K
kbb:if cancel	:BBi
kbb:if contract	PW^?
kbb:if goeson	aHNA
kbb:if lateby	aJGD
kbb:if not	kRH6
kbb:if renew	qE/B
kbb:if rent	WI[@
kbb:if tell	?:X_
kbb:if want	KA>a
kbb:if we	Pa=I
kbb:if you	c6:V
kbb:insurance you	>IcI
kbb:itself if	aON?
kbb:itself period	cK8M
kbb:itself renew	ZV1K
kbb:itself unless	bOM<
kbb:lateby before	2LCj
kbb:lateby you	U5YJ
kbb:leave you	JJ?]
kbb:money rent	W;J]
kbb:money send	N?Lb
kbb:money within	KqI.
kbb:money you	9IdE
kbb:month you	;I@h
kbb:must by	>;Fo
kbb:must tell	m:>?
kbb:must we	XA;V
kbb:new rent	8G;q
kbb:new starts	@HXP
kbb:new we	JD>]
kbb:new you	@J<l
kbb:not before	/D>x
kbb:not can	O6=]
kbb:not cancel	i<=G
kbb:not if	Q5_E
kbb:not lateby	c;=K
kbb:not new	BKAg
kbb:not paid	EaIC
kbb:not pay	9nD7
kbb:not received	@O@a
kbb:not refund	C>Mf
kbb:not send	<<Km
kbb:not tell	WA5S
kbb:not want	iBB=
kbb:not we	cVB=
kbb:not within	6OEZ
kbb:notice rent	aOM?
kbb:owed if	=aJM
kbb:owed you	HO>W
kbb:paid within	MgN9
kbb:pay bill	GbAA
kbb:pay by	Bi;:
kbb:pay can	GCKe
kbb:pay lateby	?ODY
kbb:pay owed	@SIR
kbb:pay we	>ZGL
kbb:pay within	B{?,
kbb:pay you	9q87
kbb:period if	bI=D
kbb:period not	eNL<
kbb:period unless	eJI<
kbb:permit ends	RJb;
kbb:please pay	LkL4
kbb:please you	]]E<
kbb:price you	<T7h
kbb:received you	:h=B
kbb:renew before	VK:V
kbb:renew by	VI@T
kbb:renew can	%JL{
kbb:renew cancel	bMLA
kbb:renew if	pI>5
kbb:renew itself	aE']
kbb:renew not	eEF?
kbb:renew period	aH<T
kbb:renew tell	jG?9
kbb:renew unless	yD>*
kbb:renew visit	aMMA
kbb:rent before	P[j1
kbb:rent by	WF?Q
kbb:rent if	]L5M
kbb:rent money	bHGA
kbb:send we	Q=9a
kbb:send within	;.Gz
kbb:send you	=7Dp
kbb:subscri ends	RL@U
kbb:subscri not	cIIB
kbb:tell before	aG9L
kbb:tell by	6CZT
kbb:tell cancel	IW4X
kbb:tell we	U=0^
kbb:tell within	@A>c
kbb:thanks you	MMAa
kbb:unless cancel	hWC1
kbb:unless tell	fKI=
kbb:unless you	qC?1
kbb:visit you	9>Gm
kbb:want goeson	8JFk
kbb:want not	aFED
kbb:want we	oH;2
kbb:want you	[V1F
kbb:we after	BABm
kbb:we amount	A>Di
kbb:we before	;FSV
kbb:we by	HR?U
kbb:we can	;@Io
kbb:we debit	8T^H
kbb:we from	XK?N
kbb:we goeson	6H<n
kbb:we if	GCJd
kbb:we must	kBD9
kbb:we new	GaX@
kbb:we not	R=Aa
kbb:we please	cOC>
kbb:we send	NV?O
kbb:we tell	iF@?
kbb:we within	/=>o
kbb:we you	5h6U
kbb:within lateby	;S>V
kbb:within you	W<YH
kbb:year goeson	dLH>
kbb:year if	eM?B
kbb:year tell	gHD;
kbb:year we	O;<_
kbb:year you	@<5o
kbb:you after	P74j
kbb:you already	HC@b
kbb:you amount	JeJ;
kbb:you apply	F;T^
kbb:you before	I8eD
kbb:you bill	?g@B
kbb:you by	F?=k
kbb:you can	:09x
kbb:you cancel	gK3A
kbb:you contract	=Do=
kbb:you cut	<:?q
kbb:you dated	Pa6H
kbb:you debit	=7aS
kbb:you discount	@<6o
kbb:you ends	F2.o
kbb:you form	>Es.
kbb:you from	O;?a
kbb:you goeson	V?MR
kbb:you guarantee	A>N_
kbb:you if	4XNT
kbb:you instalment	@U>W
kbb:you insurance	W@TJ
kbb:you itself	;?ZV
kbb:you leave	b:CF
kbb:you must	N]4L
kbb:you new	O=,b
kbb:you not	^:9T
kbb:you offer	C>M[
kbb:you owed	JQ4a
kbb:you pay	<KD^
kbb:you period	E=[R
kbb:you permit	:BRa
kbb:you please	JW?Q
kbb:you premium	?Z?O
kbb:you received	A?Q_
kbb:you refund	S<E^
kbb:you renew	V;+X
kbb:you rent	/?Oj
kbb:you send	W7CU
kbb:you starts	@DId
kbb:you subscri	D<aS
kbb:you tell	E,Fg
kbb:you trial	@A^H
kbb:you valid	FJaC
kbb:you visit	=SQO
kbb:you want	q=S-
kbb:you we	W<aB
kbb:you within	7D5j
kbb:you year	^GW?
kf:after	YXQ>
kf:already	>ZRM
kf:amount	??9o
kf:apply	WXT@
kf:before	;I]R
kf:bill	B*Vg
kf:by	O;F_
kf:can	JHAa
kf:cancel	K:YQ
kf:closed	=#Lj
kf:cut	LeP=
kf:day	24Wa
kf:debit	T.Q_
kf:deliver	[4PO
kf:discount	60:y
kf:dunning	JkE;
kf:ends	L;r6
kf:from	,OSa
kf:goeson	XTo+
kf:guarantee	YY*M
kf:if	.aMU
kf:insurance	8W;a
kf:itself	a5p+
kf:lateby	;Za@
kf:leave	7LkB
kf:month	7GQ^
kf:new	X0KV
kf:notice	K3l>
kf:offer	L1+u
kf:owed	Bh<E
kf:paid	C0Lp
kf:pay	?_OH
kf:period	9Dr8
kf:premium	_a/F
kf:price	AGaP
kf:received	2CW_
kf:renew	O=k=
kf:rent	T>h>
kf:subscri	0LEb
kf:tell	I_a:
kf:trial	=HcC
kf:unless	aOk*
kf:valid	OF.f
kf:visit	W=,j
kf:week	AFAh
kk: {D} 	N>SR
kk: {D} after	JC?h
kk: {D} already	@:0s
kk: {D} by	>?SS
kk: {D} from you	CM?]
kk: {D} guarantee	JE@e
kk: {D} not	FB7k
kk: {D} we	@C:k
kk: {D} you	6,dE
kk:after you {D} 	Ha;N
kk:after {D} 	F>8n
kk:already {D} 	KDEf
kk:bill {D} 	_33N
kk:by renew {D} you cancel	FNGa
kk:by {D} 	A"9~
kk:can within {D} 	J@Je
kk:can you {D} 	=D?o
kk:can {D} 	CGEe
kk:contract renew {D} 	;J5s
kk:contract {D} 	FFcA
kk:ends {D} 	@gb1
kk:goeson before {D} 	IL;e
kk:guarantee {D} 	A@,s
kk:if not {D} 	9JBk
kk:if renew {D} 	TJ6W
kk:if renew {D} if not	?M<h
kk:if you {D} 	[>^=
kk:if {D} 	S.;e
kk:insurance {D} 	B=aD
kk:lateby {D} 	.UaD
kk:must within {D} 	K9Li
kk:new {D} 	CC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	.69u
kk:notice {D} 	m559
kk:owed within {D} bill dated	LcL>
kk:pay within {D} 	F~D"
kk:pay within {D} after bill	NkL5
kk:pay {D} 	?w4.
kk:renew itself {D} 	9D9o
kk:renew {D} 	=G8j
kk:renew {D} if not	@MBc
kk:rent {D} 	5EVU
kk:tell within {D} 	7'@}
kk:tell {D} 	3B=t
kk:we after {D} 	HDHe
kk:we by {D} 	H?Ig
kk:we tell {D} 	qFA3
kk:we within {D} 	?/Gv
kk:we within {D} bill dated	J9Nh
kk:we you {D} 	<;<u
kk:we {D} 	1;VX
kk:within {D} 	BC?e
kk:you contract {D} 	GJg9
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	LJ>d
kk:you lateby {D} 	S><U
kk:you not {D} 	7G?l
kk:you owed {D} 	DB=j
kk:you subscri {D} 	FJf:
kk:you {D} 	cJGE
kk:you {D} you	B:6s
km:	F?Ge
km:after	6Z@V
km:after bill	JoK1
km:after ends	I3Jn
km:after not	@TXG
km:after you	B=ZR
km:before	s7.G
km:before already	mLL3
km:before cancel	hNM8
km:before ends	~F;"
km:before ends cancel	aMJ?
km:before ends you	dMK;
km:before if	eI=?
km:before not	GD?]
km:before period	bMK=
km:before tell	fB8?
km:before you	X78S
km:before you dated	?EJd
km:before you ends	mIE2
km:bill	8H?a
km:by	>Up1
km:can	=<7t
km:cancel	U36Y
km:closed	8=bH
km:cut	B:Eh
km:dated	VoJ-
km:debit	@bAE
km:deliver	37>p
km:discount	C-Cv
km:ends	R<n6
km:from	/c:Q
km:from received	IaBC
km:from you	7L5d
km:goeson	%<ZY
km:guarantee	?83y
km:if	6A^T
km:if not	-HWZ
km:if not before	@MCc
km:if not lateby	DMFa
km:if renew	TJp,
km:if renew itself	LMg9
km:instalment	@Cd@
km:insurance	=GQX
km:itself	+7aQ
km:itself renew	<DbE
km:lateby	R:MS
km:leave	10U^
km:money	95aU
km:month	.?=w
km:must	H6Za
km:new	4=3x
km:not	9Z=Y
km:not cancel	AA<l
km:not pay	Bb;D
km:not tell	:JEj
km:not you	Fa@D
km:notice	a:/R
km:notice before	;IJf
km:notice tell	=ECh
km:notice you	dKI>
km:owed	2S1_
km:pay	0u47
km:permit	BEaE
km:premium	@A>j
km:price	<A1s
km:price money	DGCg
km:renew	)<aP
km:rent	4=Ma
km:send	4E5k
km:starts	BY_?
km:subscri	AGCi
km:tell	lR-?
km:tell we	AAEk
km:tell you	?PXM
km:trial	8;_M
km:unless	3B({
km:unless cancel	3K3t
km:unless cancel before	=M?h
km:unless tell	=JAi
km:visit	DGGd
km:want	dH?>
km:we	F='u
km:we you	<KTU
km:within	6=;t
km:year	-OSV
km:you	@JC_
km:you bill	Df<A
km:you cancel	@>Bo
km:you ends	R?VL
km:you insurance	@?<n
km:you tell	E@Cg
km:you we	O>4_
kn:	K-UZ
kn:after	>K6h
kn:after lateby	1VBa
kn:after you	C[0U
kn:already	E3+u
kn:already you	<>Hk
kn:amount	FHGa
kn:amount within	EuF-
kn:apply	A1Dn
kn:before	=3YW
kn:before you	9LZU
kn:bill	RS%R
kn:bill pay within	LnK1
kn:by	/T.g
kn:by already	CIBe
kn:by renew	7K@r
kn:by you	CK@i
kn:can	D42p
kn:can by	JBIe
kn:can within	H0Fs
kn:can you	W@:V
kn:can you by	D>Li
kn:can you within	J=Mg
kn:cancel	s71?
kn:cancel lateby	cJD>
kn:cancel must	dEL>
kn:cancel notice	SH@R
kn:cancel tell	iKH8
kn:closed	IGIa
kn:contract	37~"
kn:contract if renew	7L8r
kn:contract renew	5I2z
kn:contract renew itself	CNJa
kn:cut	T>@]
kn:day	A=Dj
kn:debit	0;WZ
kn:deliver	X4=j
kn:discount	Jl@6
kn:ends	<Wa@
kn:ends by renew	@MDh
kn:ends if renew	BLEb
kn:form	L<h;
kn:free	>;PX
kn:from	0OLa
kn:from you	hF?<
kn:goeson	&;<|
kn:goeson before	BK8j
kn:guarantee	<9"~
kn:if	7I@f
kn:if cancel	:BBi
kn:if goeson	=K5l
kn:if not	KQ<U
kn:if not cancel	^NL@
kn:if not lateby	]>HO
kn:if not within	:BHf
kn:if renew	7F%z
kn:if tell	4GIn
kn:if you	j,Y9
kn:instalment	=94w
kn:insurance	V6b=
kn:itself	%@0~
kn:itself period	EM:j
kn:itself renew	3I@o
kn:lateby you	B;dB
kn:leave	^:@K
kn:money	@&8z
kn:money within	KoI0
kn:month	EE?i
kn:must	]B6M
kn:must tell	nML2
kn:must we	dJEC
kn:new	IaAI
kn:not	_;"[
kn:not cancel	jDT6
kn:not lateby	k;@B
kn:not we	eIJ?
kn:not within	6OEZ
kn:not you	G];I
kn:notice	e+"N
kn:notice rent	aOM?
kn:offer	B<aE
kn:owed	GX)Z
kn:paid within	MgN9
kn:pay	6y81
kn:pay amount within	MgL8
kn:pay by	De<=
kn:pay lateby	?ODY
kn:pay within	Bt@3
kn:period	1GR^
kn:permit	hFEB
kn:please	S]6G
kn:please pay within	LjL6
kn:premium	?3Gj
kn:premium money	NJCa
kn:price	;@VQ
kn:received	/4Kn
kn:refund	]8@]
kn:renew	)C"~
kn:renew by	<JAj
kn:renew if not	dNM;
kn:renew itself	.D3z
kn:renew itself period	EM:j
kn:renew period	9K<n
kn:renew tell	jLL2
kn:renew unless	dOI=
kn:renew visit	aMMA
kn:rent	B2hL
kn:send	K88b
kn:send within	=0Hx
kn:starts	6BeF
kn:subscri	B+s8
kn:tell	j0-M
kn:tell not	bHKA
kn:tell we	WD@O
kn:tell we within	5-Gx
kn:tell within	@A>c
kn:tell you	]VZ;
kn:trial	@Aj7
kn:unless	V<>X
kn:unless cancel	hLF8
kn:unless tell	aON@
kn:valid	*4n;
kn:visit	YI[?
kn:want	f82A
kn:we	U/6c
kn:we after	EBCk
kn:we by	=TBW
kn:we goeson	HK>a
kn:we please	aGHA
kn:we tell	k?<<
kn:we tell you	5YCV
kn:we within	0??m
kn:we you	"Y.j
kn:we you lateby	S[8I
kn:within	2f6a
kn:within lateby	<S>V
kn:year	25^Q
kn:you after	LGIa
kn:you already	0DBv
kn:you amount within	MfL:
kn:you before	J@i=
kn:you by	=7Fs
kn:you can	AD@k
kn:you contract	M@l5
kn:you form	BGm4
kn:you goeson	>DVQ
kn:you guarantee	GE5n
kn:you if	>ZWG
kn:you lateby	LV1T
kn:you not	W@<V
kn:you owed	@:9r
kn:you received	5?Sa
kn:you renew	V?1U
kn:you rent	9GS[
kn:you subscri	BFs.
kn:you tell	G82c
kn:you want	_@;G
kn:you we	R9XL
kn:you we tell	aKFB
kn:you within	<G;c
kp:after	R9C]
kp:already	GIaI
kp:amount	7f<J
kp:apply	'AJo
kp:before	"P;u
kp:bill	F];R
kp:can	+7?~
kp:cancel	7@'|
kp:closed	JY>U
kp:confirm	gAX8
kp:contract	a:];
kp:cut	)BBo
kp:dated	4hJD
kp:day	/5aZ
kp:deliver	,FGf
kp:discount	8;Ra
kp:dunning	S+7l
kp:ends	WA:a
kp:form	T3Ca
kp:free	?WaE
kp:from	*EVa
kp:goeson	n6;I
kp:guarantee	>7Rc
kp:if	TH6^
kp:instalment	BX9X
kp:insurance	nO9B
kp:itself	qB'F
kp:lateby	=;?q
kp:leave	T/LS
kp:money	8bNJ
kp:must	A?/t
kp:new	a;:V
kp:not	NU=W
kp:notice	#4<~
kp:offer	:5Va
kp:owed	2u3C
kp:pay	3gDP
kp:permit	OY;Q
kp:please	FJ4e
kp:price	/IMe
kp:refund	,DEm
kp:renew	V?:[
kp:starts	R^c2
kp:subscri	U=TN
kp:tell	5SFa
kp:thanks	2AQa
kp:trial	G5m6
kp:unless	BP=a
kp:valid	[1PL
kp:visit	iI(F
kp:want	6K6p
kp:week	KJ*o
kp:within	0RH^
last	ZPq%
n:%	<PQM
n:.	M_3L
n:;	1QDi
n:a	0^OS
n:aan	XI;[
n:abonnement	@J[I
n:about	>@>n
n:account	WD8a
n:after	>W/Z
n:again	J9Bm
n:agreement	EHh9
n:al	LN5]
n:alle	8<2v
n:almeno	]?;M
n:alor	>4dD
n:als	W79]
n:altri	1U+f
n:an	aFV=
n:and	&[WO
n:annuo	JI5k
n:another	AI1o
n:antelación	hD@<
n:any	@JGg
n:aprè	?8:s
n:are	BM4f
n:at	a;2V
n:au	XR6M
n:auf	?Lh;
n:automatically	@NJd
n:automatico	RI@[
n:automatisch	FK9f
n:automática	BMEb
n:avez	?T?W
n:avisa	ALMa
n:aviso	b9=D
n:back	G?Bj
n:bail	CLbC
n:baja	[=5L
n:be	3O?e
n:bedrag	MhL8
n:been	BD7n
n:bei	CL<f
n:bent	IE=h
n:bezwaar	N@Na
n:bij	A=@o
n:bill	?LG_
n:binnen	/b.T
n:bis	U?6_
n:bitte	AX=X
n:blijft	?B9m
n:blijven	EABj
n:by	U=9[
n:cada	:>@l
n:can	HJDd
n:cancel	aLED
n:carencia	GE;g
n:cette	MgL8
n:che	<[OL
n:ci	SY<H
n:client	KX>S
n:comptez	F>Aj
n:con	f-IG
n:conclu	BJg:
n:congé	_H?E
n:conservé	DECd
n:contrario	jML5
n:contrat	;BaH
n:contrato	7ETW
n:contratto	;Bj@
n:d	GQ6_
n:da	DP,e
n:daarna	6[4[
n:dan	_M%P
n:danach	3?/z
n:dann	J[;O
n:dans	9X7W
n:dat	RP6U
n:de	?HXS
n:del	Z:h8
n:demande	WD<R
n:den	<KCh
n:dentro	6V4W
n:deposito	HG?d
n:depui	@94u
n:der	=PVN
n:des	BG>d
n:despué	CA?h
n:deux	W=>a
n:deve	eMM=
n:dice	WI;W
n:disdetta	r:91
n:dispone	Fm>5
n:donné	]A@P
n:door	:C6q
n:dopo	>4:w
n:du	>S8Z
n:dura	=:dC
n:duración	?Au,
n:durante	>?8r
n:durata	3:o5
n:durée	,9q7
n:duurt	=Bl6
n:délai	LW7Q
n:een	_3IP
n:eerste	B?[K
n:eine	N^Y?
n:einhaltung	gGK9
n:either	aMMA
n:el	CI:e
n:elke	D=:q
n:en	+S"o
n:entro	3_.S
n:er	V8KV
n:es	J;eB
n:est	X%XO
n:et	>R6b
n:etwa	>IEi
n:euro	G>R[
n:every	BG8o
n:extend	9I>o
n:factura	9aJD
n:factuur	M:Kg
n:fall	a=AN
n:first	HG?c
n:for	7:Re
n:frist	ZL2O
n:from	gIB;
n:further	1a3U
n:für	H2[P
n:garanti	LEAd
n:garantie	IC:l
n:garantía	HIAd
n:garanzia	HI?f
n:get	=HGg
n:gilt	Y=[@
n:give	J8>a
n:giving	>LLe
n:graag	R>CU
n:ha	9DXR
n:hasta	EGGc
n:have	H:>i
n:heeft	7gY8
n:höchsten	>EBl
n:i	2T,b
n:ihre	BAFe
n:il	]YV:
n:in	9B"}
n:innerhalb	6M>]
n:innert	De?A
n:is	:JUW
n:ist	8gQ>
n:it's	_C7I
n:jeweil	%CPf
n:jusqu'à	?FLc
n:kan	@C?l
n:kann	P?GW
n:klachten	L<Kf
n:komt	BE>e
n:krijgt	2E8q
n:kunt	G=Hi
n:können	LALc
n:kündigung	JI@[
n:kündigungsfrist	c?6E
n:laat	D=Ee
n:last	<?2w
n:laufzeit	T7d<
n:least	a>=K
n:les	+X8]
n:less	iKJ9
n:like	5FaK
n:lo	dS;=
n:loopt	<FaJ
n:looptijd	CHn3
n:los	5a(V
n:länger	:CFh
n:läuft	/FgC
n:maar	iJ^/
n:mail	a;<H
n:massimo	B@Ai
n:may	7KLi
n:me	j@B9
n:melden	F@He
n:meno	bMJ@
n:met	F7E_
n:mindesten	FACd
n:minimum	<BaF
n:minsten	T>8W
n:mit	U3-[
n:moin	K:5d
n:moment	?LK_
n:momento	5JHj
n:more	D@Ck
n:muss	bEEA
n:must	J9@e
n:más	745}
n:máximo	@BAg
n:mínimo	XCa=
n:na	B;VU
n:nach	;V:W
n:net	Ak2;
n:nicht	iI<A
n:no	b71L
n:noch	<>4r
n:nog	/c*P
n:non	FW3Z
n:not	Y]@A
n:notice	h=;@
n:nous	aI:H
n:nuevo	FJEc
n:nur	=?_N
n:o	cFFG
n:of	?<aO
n:ogni	<F0u
n:om	AP4a
n:on	*=&~
n:once	K@He
n:ons	Y>_;
n:ook	@DAi
n:op	=>Ua
n:opzeggen	fA?>
n:opzegtermijn	L98a
n:otro	+C7{
n:ou	<:An
n:over	DB2p
n:overeenkomst	=JbE
n:pagamento	FhA8
n:paid	IdCA
n:par	Z+=a
n:para	R<1f
n:parviendra	DAJg
n:pas	QC?V
n:pasado	H@Je
n:payable	HsE,
n:pec	nGB5
n:pendant	=9Ck
n:per	Q,TT
n:periodo	<CUR
n:più	9U.d
n:plan	@HGa
n:plazo	9Cm<
n:please	SqD-
n:plus	S57a
n:poi	7JCl
n:por	32Tc
n:pour	;9ZX
n:preaviso	cCD@
n:preavviso	RB8Y
n:primero	HBAf
n:prorroga	IK<a
n:prorrogado	FMCb
n:préavi	s:+7
n:prévenir	5FDm
n:périod	=JO[
n:que	a/5S
n:queda	<FAm
n:raccomandata	fKJ9
n:rate	VC@W
n:reconduction	>FDg
n:reconduit	HK:e
n:renew	?I8q
n:renouvelé	[M<Q
n:renovado	@NDe
n:rent	DJAh
n:renueva	?K9j
n:repart	?J6o
n:report	C>Kf
n:resta	EG=j
n:rinnova	9M;l
n:rinnovo	TI<[
n:roll	:K4o
n:régler	HhK7
n:résiliation	iKC7
n:sagt	dLJ<
n:salvo	fLL9
n:sans	@RLW
n:sauf	aFCF
n:schriftelijk	g6FI
n:se	*FLk
n:seit	FAAi
n:sera	8>6s
n:si	>5Nc
n:sich	1H4y
n:sie	ZE/S
n:sigue	CI7k
n:sind	<Y1V
n:solito	DCFe
n:somme	LcL=
n:sont	<XAR
n:sous	=Q=[
n:stilzwijgend	7K3s
n:su	5BXY
n:successive	<K9n
n:sur	EKEc
n:take	@9@o
n:te	Pe6B
n:telken	.E,~
n:term	)Ol8
n:termijn	d@SB
n:terminat	cMM=
n:termine	La2L
n:than	L<;d
n:the	U.EX
n:then	TF2a
n:tiene	9L=c
n:time	:HDi
n:to	MU*X
n:tot	J9;h
n:tous	L@Eg
n:tout	=BBh
n:trascorsi	E4Ap
n:tu	VCg8
n:tácitamente	FM;i
n:uiterlijk	aD?F
n:um	2J;r
n:un	_UI?
n:una	W1VL
n:und	W[2G
n:unles	uIJ+
n:unpaid	JE>g
n:uns	n:B<
n:upon	OG@Z
n:us	[>>S
n:uw	=?Hf
n:va	RI1]
n:vale	46aL
n:vanno	C=>n
n:vast	?EaC
n:vengono	HACg
n:verlängert	7K<n
n:verlängerung	>IDf
n:vertrag	:BbE
n:vez	B9Dp
n:vincolo	?HPX
n:voor	F8ZN
n:vos	CAFg
n:votre	16TY
n:we	d39F
n:weer	9C2t
n:weitere	>HDi
n:wel	aHFC
n:wer	cDAD
n:werden	F3Hj
n:which	9IWT
n:wie	<>6q
n:wieder	HB;d
n:wij	?7@l
n:will	:FCj
n:wir	K'9j
n:wird	P-Xa
n:with	:DQc
n:within	:X<X
n:worden	AC<k
n:wordt	4RaJ
n:writ	l=I;
n:wurde	9FcF
n:ya	9G<l
n:you	P&aU
n:your	Y.b?
n:zijn	W^@D
n:zit	BF=j
n:{x}	D;YV
n:¤	9P"t
n:à	GeAH
n:è	-2Se
p:!	+0[Z
p:%	+IHb
p:.	GEGf
p::	QS=V
p:;	/B6x
p:?	d"3_
p:a	J5ZW
p:ab	CO@b
p:ablauf	HG7b
p:abonnement	6KaN
p:about	V=_B
p:accident	EG=h
p:account	D?P_
p:advance	E?Di
p:af	O>=b
p:afschrijv	K>Md
p:after	C8Id
p:alla	F5>n
p:alle	S;NQ
p:almeno	H<Gg
p:als	=XTJ
p:also	KDEa
p:altro	ZG>M
p:amount	L=aG
p:an	44Kq
p:anche	<P<c
p:anno	cGB@
p:annual	BHLc
p:année	fZ:>
p:another	eEI?
p:ante	=/=v
p:antelación	=FGk
p:anual	A[<R
p:anualidad	:BGk
p:any	2L:i
p:app	[:8Y
p:apply	BKFe
p:arrive	O?6c
p:art	Q.Gb
p:artikel	M6Sc
p:ascensor	WX1X
p:assicurazione	M?9j
p:au	LN1^
p:auch	8>Gl
p:auf	=#^[
p:auszug	MTa9
p:auto	YY;E
p:automatico	g68H
p:aux	L[a;
p:avant	:B7s
p:avanti	jLM4
p:avec	:]SF
p:avez	I=Bi
p:avis	>>Rc
p:año	a97Q
p:b	G<SW
p:back	;@^I
p:bail	JG<]
p:baja	7EBn
p:balance	C0Ta
p:banco	KC=b
p:bank	=EHi
p:barca	La^:
p:basta	<GUU
p:be	-DRc
p:before	,?7~
p:beginn	CFh;
p:beginnt	]JV@
p:bei	%N;o
p:beide	M=Ic
p:beitrag	cPF>
p:bent	F>Hh
p:bescheid	?E>i
p:betaalt	@T=V
p:betal	aZ7A
p:betalen	;N>a
p:bien	E>Hf
p:bij	%-[_
p:bitte	?P4b
p:bleibt	iRD6
p:blijven	T]_7
p:bonjour	a2i3
p:brauchen	8BHk
p:brief	J@SW
p:buiten	ABhF
p:by	O7VR
p:c	Y8QM
p:c'est	PX@N
p:caldaia	NB;_
p:call	=N[M
p:can	;>Je
p:can't	ILFa
p:canone	ABAk
p:capital	B=_G
p:card	7DaF
p:carga	8<bF
p:cargo	_[7B
p:carta	Q;Df
p:carte	VQd7
p:cas	DCFj
p:casa	:A=m
p:ce	9HFd
p:cette	=.=v
p:chaque	S?JZ
p:charg	9HXT
p:charge	GIDc
p:che	_/RH
p:chf	GhI=
p:chi	T6=^
p:claim	A9Im
p:cliente	e34H
p:clos	TI?Y
p:como	P:Ga
p:compte	817}
p:compter	Da7H
p:comune	:BfH
p:con	L<LZ
p:conclu	TJ9[
p:condizioni	QD?_
p:contract	D<iB
p:contrat	g.@F
p:contrato	U;TK
p:contratto	R6OR
p:correo	V^<C
p:corte	HA?g
p:courrier	:EQ_
p:court	aL<O
p:cover	MHCb
p:cuenta	GH;e
p:cuota	aC6K
p:customer	TA2i
p:d	K>US
p:d'année	iJJ6
p:da	^],B
p:daarna	c?/G
p:dag	>A9q
p:dal	:CbK
p:dalla	Q;Ah
p:dalle	PS<[
p:dan	JJ)d
p:danach	dGH@
p:dann	]8;L
p:das	>FaN
p:dat	eQ=E
p:date	=o+B
p:day	6?An
p:days	BDAm
p:dear	IDc@
p:debit	8IKj
p:dei	H8Qa
p:del	J[,Z
p:dem	:76y
p:demeure	@ZDL
p:den	c:RE
p:derzeit	iJK7
p:des	5;Xc
p:descuento	>?YW
p:desde	@P&e
p:despué	3a8^
p:deux	Z<UI
p:deve	MH7b
p:deze	PS4U
p:di	<HQZ
p:die	Ta6G
p:dies	>TAU
p:direct	8HHk
p:dit	UB8a
p:do	GS7[
p:doen	Ra>A
p:does	DLDb
p:doet	E?Bi
p:domain	OaGC
p:don't	Y^<C
p:dont	M?;g
p:door	b>LJ
p:dopo	H3+n
p:dos	Cd;K
p:due	._;V
p:dura	_R@F
p:durata	O?[K
p:dus	8ZXP
p:duur	@KUT
p:duurt	<EYX
p:délai	?^3O
p:día	@9XV
p:e	^O@L
p:een	J>7h
p:eens	89^^
p:eerder	2[7a
p:eerste	K;=h
p:efecto	:F[]
p:ein	AB,o
p:einddatum	8=>m
p:eine	Q_S@
p:einen	C7@q
p:einer	>8Ar
p:elle	^8MM
p:ende	I/XV
p:endet	?LPa
p:ends	=IEi
p:entro	1'@w
p:equipo	S7LY
p:er	LgP=
p:era	F=Aj
p:erstellt	EDBg
p:es	8]?Y
p:escrito	DJHc
p:essere	F?Cf
p:est	R?RQ
p:está	a9=K
p:euro	Rjb-
p:example	C[9X
p:expir	HD@a
p:facture	;[AU
p:facturé	Q>JY
p:factuur	^W@A
p:faire	a;IN
p:fatta	@@Ha
p:faut	Ja@K
p:fecha	//aV
p:fee	<N:^
p:fest	bVK=
p:fin	V:=[
p:finisce	aJ[8
p:fixed	6@>n
p:fois	J8cD
p:formule	aF5S
p:fr	Aaa7
p:frau	96^N
p:free	G@aK
p:frist	=6Va
p:fällig	RB?Z
p:für	R_/J
p:gaan	aL?P
p:gaat	aDCD
p:garage	WI^>
p:garantie	>=:o
p:garantía	D8Bm
p:gas	:@;n
p:gegen	@6?p
p:geht	?_:W
p:geld	QI;_
p:gentile	X??Z
p:genügt	HDHe
p:geschlossen	QJ:^
p:get	@FOZ
p:gezahlt	CDGa
p:give	<FHg
p:già	Z@1^
p:gli	A8?o
p:go	<>Qa
p:goed	D<Ia
p:goes	U=^?
p:good	OJ:c
p:gracia	X<KT
p:grati	?>RT
p:h	.FHo
p:ha	lS-=
p:haben	>1[W
p:hace	Xd4<
p:hallo	D<@h
p:has	aN3L
p:hasta	W'/e
p:hat	@<aN
p:have	DcAJ
p:hay	F<Cc
p:hebt	>>[L
p:heeft	9Ph>
p:hello	B<Fa
p:het	JM0f
p:hoeft	[?ER
p:hola	@BST
p:hora	<BFl
p:huur	AF?d
p:hábil	JBGc
p:i	6YSP
p:i'm	=X2a
p:ich	ZB;Y
p:if	YK/Q
p:ihnen	PO8W
p:ihr	[/aB
p:ihre	aVL@
p:ik	UaAH
p:im	a1CP
p:in	P>H[
p:inachtnem	9LGh
p:includ	:EGn
p:indeterminato	?HJc
p:información	F?PZ
p:innerhalb	8[<S
p:instruction	KB?a
p:interest	?TCY
p:is	@N>d
p:ist	RD9a
p:it	?VMT
p:iva	HhD9
p:ja	?B5n
p:jaar	ZP7P
p:jahr	cbC7
p:janvier	O8aK
p:jeden	EC?j
p:jeweil	k]J.
p:jullie	]J?L
p:jusqu'au	M;Da
p:jährlich	fIV5
p:kan	E5Ka
p:kann	D@>k
p:karte	FB:f
p:keep	aG6J
p:keer	IbL@
p:keine	T>;U
p:kleine	M]1S
p:know	aD9D
p:kosten	JL9a
p:krijgt	[T8Q
p:kunt	7S2c
p:l'abbonamento	cIBA
p:l'anno	XC=a
p:l'avance	FE@i
p:laat	Fa<L
p:lang	ED7m
p:las	T=6]
p:later	?76v
p:laufende	4CaG
p:laufzeit	L@bD
p:lease	aGZ<
p:least	CKAh
p:legal	GH;i
p:lei	^E:K
p:let	aC>B
p:letra	CEKa
p:letter	BdSA
p:lettre	E?Cj
p:lid	baH:
p:like	.?Ko
p:list	SA;Y
p:lo	Jf)L
p:local	J8SZ
p:loopt	U;3U
p:los	:*Ct
p:läuft	Y6:S
p:ma	@<(y
p:maand	V]1K
p:maar	7^8Q
p:mag	7?aN
p:mail	B<VW
p:mancanza	<7>q
p:mando	PV<R
p:mantenimiento	aMIB
p:mañana	;CHj
p:me	d9)G
p:meer	L*Kc
p:melden	TY<I
p:mensual	PaBA
p:merci	a?NK
p:mes	VaX7
p:mese	Y>BU
p:met	D)aV
p:meter	CaJE
p:mindestlaufzeit	[:FN
p:minimum	=GJg
p:mise	9XTI
p:mit	7=;r
p:modem	_G>G
p:moet	FE?e
p:mogen	7HAm
p:moin	E8@q
p:mois	:FR_
p:moment	4V@b
p:month	V7NM
p:more	F@UV
p:muss	EI=i
p:must	<C@o
p:muy	>>WV
p:más	h_I9
p:möchte	;MKg
p:müssen	H:;i
p:na	D@Ib
p:naar	Oaa=
p:nach	JZ;O
p:nada	f?<C
p:natural	BY5S
p:nel	HF<f
p:neu	cTB<
p:new	A*Pm
p:next	U>DX
p:nicht	MG)a
p:niet	ZX)J
p:nieuwe	haG4
p:niks	dIW8
p:no	>ML[
p:noch	3J[O
p:nog	0_XD
p:noi	]9DL
p:non	J.L^
p:nos	IE7a
p:nosotro	Z@TG
p:nostro	AB:i
p:not	0JFn
p:nota	2VJV
p:notice	;DBn
p:nous	TYW<
p:nu	lG;A
p:nulla	?J<g
p:number	?D@l
p:numero	<C^L
p:nur	Wa<F
p:o	'WTT
p:oder	X@?T
p:off	-SaP
p:offerta	8KFh
p:oficina	Za;@
p:ogni	CBEf
p:ohne	^;<S
p:oltre	>^<J
p:on	aC@Q
p:once	C@N_
p:only	<B6q
p:ons	M8VN
p:ont	aKX;
p:onze	GZa=
p:ook	ZN:O
p:op	O@H[
p:opzeggen	8F2t
p:opzegtermijn	=@3r
p:or	LW6T
p:otro	q:55
p:our	ES5_
p:out	aMPA
p:over	[[?E
p:overeenkomst	aI1S
p:p	X8;a
p:pagamento	@?El
p:pago	?[GK
p:paid	<<^L
p:paiement	K>Gf
p:para	S7IW
p:partir	B@_J
p:pas	NaO@
p:pass	:EEh
p:passe	K?QX
p:passé	<GKf
p:pay	7>TZ
p:payer	PaPB
p:payment	>U?W
p:pec	IBFg
p:per	LCBa
p:period	K;:f
p:petit	JKl5
p:peut	?GDi
p:piano	:FaR
p:pièc	W@Aa
p:più	4ISX
p:plan	X7[E
p:plazo	Y2;_
p:please	>EBi
p:plus	T2TS
p:poi	iW>6
p:police	aHDE
p:policy	>A=o
p:polizza	L;^J
p:por	kVA7
p:posto	SW[?
p:preaviso	.CUa
p:preavviso	D>Gb
p:preisgarantie	?BWV
p:premium	JSc;
p:presente	OQ2a
p:prezzo	=IW^
p:pric	DGLb
p:price	?HIf
p:prima	2JX[
p:prime	;PVQ
p:primera	GDDc
p:print	EIFa
p:prix	D@XX
p:prorroga	cA?C
p:prélèvement	W<UK
p:próximo	FX<V
p:puede	@6=r
p:put	CE<j
p:può	87XW
p:période	WA@T
p:póliza	[F:N
p:quando	8A]Q
p:queda	:SJV
p:quello	dDEB
p:qui	8aUD
p:quindi	aBOD
p:r	?EJc
p:rappel	FcP?
p:rata	D]@K
p:rate	M;PW
p:read	CHEb
p:recesso	AAKa
p:recibo	MV7T
p:recommandée	FKEb
p:reconduction	9>Bo
p:regola	EF>g
p:reken	aG=H
p:remplacement	DBBe
p:renew	4A<w
p:rent	OA>]
p:rental	E@O^
p:renueva	eFA@
p:resta	AO9c
p:reste	._<a
p:retard	N<Le
p:return	Y@AR
p:rien	QW9U
p:ring	JKFb
p:rinnova	dD@A
p:rinnovo	Y@7W
p:rinuncia	EDHd
p:rond	@ESZ
p:réception	EaP>
p:réclamation	CJGd
p:s	U=8a
p:sale	@UYI
p:salvo	E;Jk
p:samedi	Y@AT
p:sans	:2Ri
p:sarà	=;=p
p:sauf	NDAa
p:scade	TF7S
p:scadenza	EA@j
p:schade	T;SP
p:schreiben	CBAh
p:schriftelijk	XF?U
p:schrijven	>EEe
p:se	VF?V
p:season	ML;f
p:sein	DIAh
p:sera	O4PT
p:serve	@E>l
p:service	B?]K
p:servicio	N[?F
p:should	DC@g
p:sich	hZ@6
p:sie	9"D{
p:siempre	X?LN
p:sigue	a5RK
p:siguiente	_8a:
p:sin	J85i
p:sind	IZc>
p:siniestro	]9BX
p:so	aaA=
p:sola	mIO3
p:solde	H<Kf
p:solo	EUa@
p:son	M<If
p:sono	XeR7
p:sonst	<MSU
p:sont	T3;h
p:sous	AHBf
p:spese	6iM@
p:spätesten	D=Gh
p:stand	JCb@
p:statement	ODFa
p:still	?EUX
p:stopt	?CIg
p:sua	4F;p
p:sur	FK>b
p:t	>N0h
p:tard	=6Ir
p:tarde	EACi
p:tarif	;CQb
p:tarifa	8ALc
p:tarjeta	JZ_:
p:team	7;?q
p:tecnico	DGCf
p:tegen	I;aO
p:tempo	7BFl
p:ten	GGCc
p:tenant	JJ<g
p:term	AeNC
p:termijn	8KDm
p:termine	^<FM
p:than	384}
p:that	67Jk
p:then	bR?@
p:they	]B9H
p:this	L8B]
p:ti	aU=R
p:tiene	RACa
p:toch	aJFF
p:todo	?TEV
p:tot	LZ>P
p:total	Hs+8
p:totale	CW=R
p:toute	@K<i
p:transferencia	>a8Q
p:tu	[5b:
p:tácitamente	WE?T
p:término	X==X
p:ufficio	HDFa
p:uhr	C1Hi
p:un	A"5~
p:unbestimmte	O<L]
p:und	US+T
p:under	LV=S
p:une	H=^R
p:unit	OA7c
p:uns	MG2a
p:up	W6^D
p:us	S69Y
p:usted	=3:|
p:uur	?R)l
p:uw	@<VY
p:v	=59r
p:va	X<AU
p:valable	DJJa
p:van	HP8a
p:vanaf	=6Dn
p:vanzelf	bIFA
p:vencimiento	T=<b
p:venerdì	a@FI
p:verlengd	VG?R
p:verlängert	gGJ:
p:verzeker	R9Cg
p:vez	L;<g
p:via	R<JT
p:vigencia	HABb
p:vigente	cE;G
p:virement	Q<MZ
p:visit	SG<Y
p:visite	X>ER
p:vivienda	CGCe
p:vom	YaN@
p:von	ZM_;
p:voor	Pb8I
p:vooraf	GEKb
p:voorwaarden	;?Od
p:vor	<RK]
p:vorher	?;Bn
p:vous	>SOT
p:want	CU>Y
p:was	S1<^
p:we	aJKI
p:week	IL1p
p:weer	9GBm
p:weg	W<DY
p:weiter	S2CX
p:weitere	]=CW
p:werden	>Y:R
p:werkdagen	D<=k
p:weten	<>Pa
p:what	Ed<D
p:when	@EUZ
p:where	DIGc
p:which	aG>I
p:wieder	e7GG
p:wij	Kb3I
p:wil	AG9l
p:will	@7TY
p:with	-QPY
p:within	9Q;e
p:without	a?>R
p:won't	<DQZ
p:worden	Z[L@
p:wordt	_X0E
p:work	9<2|
p:writ	KIEb
p:write	4DIo
p:written	BJHa
p:wurde	QC>a
p:x	H;@h
p:y	OW?P
p:ya	<0@q
p:ze	:BCl
p:zelf	6S;b
p:zijn	3T6a
p:zit	<E@j
p:zonder	XhE5
p:zu	MaAI
p:zum	E5Nd
p:zur	aQEE
p:¤	;bLJ
p:º	^L<Q
p:è	fG<D
p:échéance	^A1R
p:écrit	LGGa
p:été	cWZ4
p:être	D=V[
p:über	BLfA
s:# #	8DFb
s:# :	OO;a
s:# a	9Sg=
s:# days	EFGe
s:# de	8[aC
s:# die	D=fB
s:# for	JIAa
s:# il	>TCT
s:# in	J?9m
s:# klachten	MDIa
s:# la	4TJc
s:# le	?aW=
s:# les	KbFA
s:# per	GB2r
s:# the	MR_@
s:# your	C6Na
s:# {x}	>TGS
s:# ¤	@G;a
s:# ⏎	8R9c
s:. #	Z?3Y
s:. :	<F[O
s:. a	a[6G
s:. are	?YGS
s:. art	>8bI
s:. cas	CHLa
s:. caso	U8;e
s:. chi	7E9o
s:. contract	8GVR
s:. contrato	<JaJ
s:. contratto	FIi9
s:. dat	IdA?
s:. de	4JN^
s:. die	6?aW
s:. el	]2>N
s:. en	EAEd
s:. est	:HO^
s:. garantie	MLCa
s:. garanzia	HJ>g
s:. i	A?aK
s:. il	?=[V
s:. in	@S=a
s:. is	@OKa
s:. je	Oc9E
s:. krijgt	;aEM
s:. kunt	=KIg
s:. la	Aa@J
s:. law	@AEj
s:. le	3IDj
s:. lo	479z
s:. melden	ECKb
s:. no	WF@Q
s:. non	aaD;
s:. nouvell	JMBb
s:. per	fFG<
s:. reclami	L7Gl
s:. se	[:5M
s:. sie	YW@G
s:. su	MG=c
s:. term	<HXL
s:. the	a>WC
s:. u	=a:R
s:. vertrag	@IVS
s:. votre	BBk8
s:. vous	Mff0
s:. we	DCAd
s:. wer	QB@a
s:. will	;=Fn
s:. you	;CBq
s:. {x}	;D=o
s:. ⏎	aI9S
s:: #	W=B^
s:: .	YJ2T
s:: con	<A?m
s:: de	7D_P
s:: entro	@8XV
s:: {x}	?=9o
s:; la	:JAk
s:? het	X1?Z
s:a .	>SJV
s:a de	A<Ra
s:a del	;A?k
s:a indeterminato	;MHf
s:a of	L>^G
s:a period	=VGV
s:a prórroga	hKH9
s:a que	fNM9
s:al .	L?HZ
s:am .	aGY<
s:an .	EGaF
s:and a	HdQ;
s:are for	KI>f
s:art #	C?VW
s:at time	aLL@
s:au .	><:p
s:au de	A69p
s:be for	CMHb
s:be in	D<Il
s:bis .	LF>a
s:bis kündigungsfrist	aK>G
s:bis ⏎	U@ZA
s:by at	cMM<
s:cliente en	KGFc
s:con antelación	oHB2
s:con de	<KGi
s:contract on	DMDd
s:contratto durata	?KGb
s:dan u	?@XS
s:dans délai	<S>V
s:date {x}	GQ@Y
s:date ⏎	Fh9:
s:de #	?aLC
s:de .	@KNY
s:de al	E@Ig
s:de binnen	M=Ld
s:de con	M?SR
s:de el	Q@XO
s:de en	Sa<C
s:de is	<[?S
s:de part	ZF<N
s:de se	C=UU
s:de van	D7eH
s:de wordt	<VaI
s:de y	/GXf
s:del .	AQ;Y
s:del al	]H<L
s:del en	?IGg
s:der ist	B7Rd
s:der und	eBH@
s:des .	@JVX
s:des :	CFAe
s:di in	cB?F
s:di non	BG:j
s:die beträgt	BFh<
s:die von	8FCk
s:dit binnen	O_N@
s:du :	7?Cf
s:du de	?BTY
s:durata il	LLe;
s:een van	[E>O
s:eine von	SX^<
s:el .	%RWU
s:el con	V>[I
s:el de	?@N_
s:el del	cGOA
s:el no	bKJD
s:el podrá	>BHi
s:el puede	cNN<
s:el que	<]XK
s:el y	DE?d
s:el ⏎	B6VT
s:en #	>YOH
s:en .	9H[N
s:en daarna	DL=c
s:en jusqu'au	DL?a
s:en plazo	9@6n
s:en {x}	9K@k
s:en ⏎	d>a9
s:ends {x}	aKAI
s:entro {x}	=ITU
s:er mit	aOO?
s:er sich	FMBa
s:est dans	L?Gd
s:est par	;KPa
s:est pour	@Gk7
s:for .	=LHg
s:for further	UI7X
s:for period	AMBe
s:for to	?D;o
s:for unles	iLL7
s:fr #	>j;<
s:ha di	BLaG
s:hasta {x}	B;7o
s:het .	>^=I
s:het binnen	4MEa
s:het door	aMGC
s:ihr läuft	FKHa
s:il a	AD6m
s:il di	/?>l
s:il e	fGM>
s:il in	UK_?
s:il per	@BYQ
s:il può	<BDm
s:il si	BKAd
s:il va	@VHV
s:il è	@^WA
s:in .	^U?C
s:in :	DDh;
s:in di	PT@R
s:in e	TIa>
s:in last	EDHd
s:in momento	1HFn
s:in within	C<Mk
s:inachtnem een	aMJ@
s:innerhalb {x}	@hC;
s:is .	Y]0C
s:is for	?B]M
s:is {x}	Aa7J
s:it be	ELaD
s:it for	HMCc
s:jederzeit einer	1HJn
s:jeweil {x}	gML6
s:jusqu'au .	?IRa
s:la .	bI5I
s:la :	V>DR
s:la al	BHJb
s:la de	3A_Q
s:la del	=5Ye
s:la des	9==m
s:la di	?]Z@
s:la en	7MBl
s:la in	BCcE
s:la le	PaA@
s:la no	b9BB
s:la per	;CRV
s:la è	<C;l
s:las se	:VJZ
s:laufzeit {x}	aI<C
s:le .	K4US
s:le avec	2GDo
s:le et	TK6Z
s:le peut	7HHk
s:le que	>GbG
s:le si	DDGd
s:le un	>c<B
s:le {x}	DF9f
s:les de	J:Fi
s:lo con	II<_
s:lo in	@GHd
s:los de	GA=i
s:los se	ECDf
s:m ⏎	<HSb
s:may this	@KKa
s:met van	bH:F
s:must it	gJG<
s:ne pas	@<WT
s:nicht .	@EDj
s:nicht einer	jMJ6
s:niet .	;AGm
s:niet met	G:Kk
s:non disdetto	hOH;
s:not .	EHGc
s:not than	aCCH
s:of #	KX?Q
s:of .	><=s
s:on .	A<TW
s:on and	YG?V
s:op .	A>0l
s:op {x}	7?;u
s:op ⏎	a8TJ
s:oponerse la	kML5
s:over factuur	M<Me
s:par recommandée	cKE<
s:per .	8@/z
s:peut le	6IIk
s:please within	LeL;
s:poi avanti	aF=M
s:por con	cJD?
s:por más	gKK9
s:préavi de	YH=L
s:que el	A>ZQ
s:renew successive	AMAe
s:renew you	mMH4
s:runs {x}	KI>a
s:sans de	II?g
s:sauf donné	bKF?
s:se a	Z^Z8
s:se en	4+=~
s:se par	cD<H
s:se por	?AdQ
s:se prorrogado	FMCb
s:se tous	LBFf
s:sera pour	AJ?e
s:sera sous	KFLa
s:si di	JL=a
s:si entro	H:Gj
s:si per	?LaF
s:sich {x}	eIK;
s:sofern nicht	aLHB
s:su .	Y9=a
s:su es	Q[W<
s:successive of	<K9n
s:sur compte	A<@h
s:t {x}	9F>j
s:te .	VT:P
s:termina {x}	EH>b
s:thank for	MMAa
s:that you	<[LR
s:the for	@KAi
s:the has	jFR8
s:the may	:FHj
s:the period	L?UR
s:to .	BCPa
s:to and	=bAE
s:to for	7I;r
s:tot .	DKDa
s:tot met	>LAg
s:total #	>c%M
s:u binnen	HDEa
s:u niet	V=?V
s:um {x}	bNO?
s:un de	aOQ>
s:un di	[Q<H
s:un se	;=Ik
s:una de	]?b:
s:und sich	^I:O
s:unles give	jMN5
s:unles party	aMMA
s:unter einer	bJL>
s:up {x}	AHc@
s:uw .	aV9I
s:uw is	IE6k
s:van .	EDCg
s:vanno entro	K>Lc
s:vous de	Cca8
s:we'll you	DLDd
s:wenn nicht	Z_I:
s:wij u	FbDD
s:will you	@GFi
s:wordt voor	UKj2
s:y de	?]YA
s:y el	<_WB
s:year {x}	GLCe
s:year ⏎	CKBb
s:you a	EBCh
s:your .	DBCi
s:your for	KJ4o
s:your is	?:aK
s:your runs	DMDe
s:zonder kosten	LaM?
s:zu .	*27~
s:zum und	eHF>
s:{x} .	RB@Z
s:{x} :	ZC:Y
s:{x} aprè	HJ@b
s:{x} aviso	eKG<
s:{x} daarna	AB=f
s:{x} danach	9>YS
s:{x} de	2Aa[
s:{x} durata	BGc<
s:{x} en	>C2r
s:{x} ende	DJ>h
s:{x} het	;FTZ
s:{x} il	/CDr
s:{x} in	>I<g
s:{x} is	PG:a
s:{x} kündigungsfrist	eE@;
s:{x} la	8PWZ
s:{x} le	?]BX
s:{x} les	H@Ah
s:{x} opzeggen	nIH1
s:{x} que	UH;X
s:{x} renew	YJ:U
s:{x} roll	TK6_
s:{x} se	ID6a
s:{x} si	_<<I
s:{x} the	XA+]
s:{x} then	BMIa
s:{x} u	N4UY
s:{x} una	DJg;
s:{x} uw	LZ>N
s:{x} we	=EJc
s:{x} wordt	aJ;I
s:{x} {x}	Y5"l
s:{x} à	EKAd
s:{x} ⏎	a7FS
s:¤ .	0W_H
s:¤ for	DFBf
s:¤ if	JbFB
s:¤ per	BB7i
s:¤ ⏎	;aCG
s:à de	[a;>
s:à le	DLDa
s:à moment	.@Br
s:à pendant	D?Af
s:è per	:IMc
s:être dans	M>Nc
s:⏎ .	4Uf?
s:⏎ are	JCDe
s:⏎ de	Rj5B
s:⏎ der	<8Zj
s:⏎ di	ZZD=
s:⏎ en	FB@g
s:⏎ het	BaJQ
s:⏎ in	?EYS
s:⏎ invitiamo	NgK8
s:⏎ is	FV?P
s:⏎ la	aA5Q
s:⏎ obra	HCAc
s:⏎ per	@DOX
s:⏎ que	WJ8W
s:⏎ term	F?h9
s:⏎ the	BFOa
s:⏎ u	I@Cd
s:⏎ you	EX9U
s:⏎ {x}	:6Ld
s:⏎ à	c^97
t:# # #	S8ZR
t:# # ⏎	?c7H
t:# % ⏎	I?Bb
t:# . de	FUb=
t:# . le	E:U[
t:# durata .	LLe;
t:# eur ⏎	?dQD
t:# euro .	P[a<
t:# ¤ .	SQ<T
t:# ¤ ⏎	CJ2f
t:. # :	DSc>
t:. # die	CJbA
t:. # il	E@Gd
t:. el contrato	<JaJ
t:. en cas	CHLa
t:. if you	BDFi
t:. il contratto	FIi9
t:. in caso	IEDe
t:. sans nouvell	JMBb
t:. si el	PD@Z
t:. we will	C?Kg
t:. you must	aNIA
t:. ⏎ #	V4&d
t:. ⏎ art	>8bI
t:. ⏎ i	CCCj
t:. ⏎ il	>:Oh
t:. ⏎ la	5bGH
t:. ⏎ le	2VLZ
t:. ⏎ se	R:8T
t:. ⏎ si	=BEl
t:. ⏎ the	_?Z?
t:. ⏎ votre	ECc@
t:. ⏎ vous	DZk/
t:: {x} .	KG>a
t:: ¤ #	^7CZ
t:? laat het	R?J[
t:a la prórroga	hKH9
t:a meno que	fNM9
t:a tempo indeterminato	;MHf
t:a term of	IId=
t:and renew for	XI?T
t:art . #	C?VW
t:bis {x} .	LF>a
t:bis {x} kündigungsfrist	aK>G
t:bis {x} ⏎	U@ZA
t:con preavviso di	GH<a
t:con una antelación	oHB2
t:con {x} de	FLIa
t:contract ends on	DMDd
t:dans un délai	?O@X
t:de votre part	HHBe
t:del {x} al	]H<L
t:dit bedrag binnen	O_N@
t:durata . il	LLe;
t:een termijn van	iB;D
t:el plazo de	EI?a
t:el {x} .	*0YZ
t:el {x} y	LE@]
t:el {x} ⏎	B6VT
t:en cas de	==Fl
t:en el plazo	EI?a
t:en met {x}	9K@k
t:en un plazo	=9?q
t:ends on {x}	aKAI
t:entro il {x}	=ITU
t:for a further	UI7X
t:for successive period	AMBe
t:for up to	JECf
t:for {x} .	@NMa
t:for {x} unles	iLL7
t:fr . #	>j;<
t:ha durata di	BLaG
t:hasta el {x}	/=;q
t:il {x} e	fGM>
t:in caso di	B?Bf
t:in qualsiasi momento	9JHg
t:in the last	FHLa
t:in writ within	C<Mk
t:inachtnem van een	aMJ@
t:innerhalb von {x}	@hC;
t:is renew for	BLDe
t:jederzeit mit einer	1HJn
t:jeweil um {x}	gML6
t:jusqu'au {x} .	?IRa
t:laufzeit bis {x}	aI<C
t:le délai de	WL:Q
t:le préavi est	YH=L
t:le {x} .	K9[L
t:le {x} et	TK6Z
t:le {x} pour	FLd<
t:met inachtnem van	bH:F
t:nicht mit einer	jNL6
t:niet eens met	J>Lg
t:not less than	hKK:
t:of ¤ #	KX?Q
t:on {x} .	A<TW
t:on {x} and	YH?U
t:op {x} .	B?3j
t:oponerse a la	kML5
t:par lettre recommandée	cKE<
t:please pay within	MaL@
t:poi va avanti	aF=M
t:por {x} más	gKK9
t:préavi est de	YH=L
t:renew for successive	AMAe
t:runs to {x}	@MJc
t:sans nouvell de	JMBb
t:se prorroga por	ZJ<Q
t:si rinnova di	OM@Z
t:sich um {x}	eIK;
t:successive period of	@L>h
t:sur votre compte	A<@h
t:t m {x}	9F>j
t:termina el {x}	EHAa
t:thank you for	MMAa
t:tot en met	>LAg
t:tot {x} .	DKDa
t:total ¤ #	>a&P
t:um jeweil {x}	bNO?
t:un délai de	[T@I
t:un plazo de	LS4V
t:unles either party	aMMA
t:unles you give	jMN5
t:unter einhaltung einer	cLL=
t:up on {x}	DLd=
t:wenn er nicht	[@JO
t:year . ⏎	CKBb
t:your membership runs	GMEb
t:{x} . #	5>Wa
t:{x} . daarna	NF@Y
t:{x} . il	;FFg
t:{x} . la	4FaW
t:{x} . les	ICCe
t:{x} . si	I?Ea
t:{x} . then	BMIa
t:{x} . ⏎	R;OT
t:{x} al {x}	[H;P
t:{x} and is	SJ=[
t:{x} and renew	[J?P
t:{x} en wordt	aL<M
t:{x} y se	]J@I
t:{x} ⏎ kündigungsfrist	dF@<
t:¤ # .	<QaD
t:¤ # for	DFBf
t:¤ # if	JbFB
t:¤ # per	BB7i
t:¤ # {x}	C9Na
t:¤ # ⏎	=aAM
t:à tout moment	.@Br
t:⏎ art .	8MYN
t:⏎ la invitiamo	NgK8
unit:day	Ls"W
unit:month	U"gS
unit:week	l+/X
unit:year	"+b~
w:!	E%,{
w:#	;PTV
w:%	8@@k
w:.	GBJf
w:;	?FT[
w:aan	7RG]
w:aangegaan	HLi7
w:aangetekend	j7>K
w:aangetekende	XG?P
w:ab	Ca5M
w:ablauf	a7DN
w:abo	W@UI
w:abonnement	?@[L
w:abono	DCLc
w:about	I3Bi
w:abzug	LfF;
w:afbetalingsplan	BGCg
w:after	AV0a
w:agence	I:;h
w:agreement	LKf>
w:ahead	a=:I
w:ahí	@CYT
w:al	OW;S
w:algemene	F;aQ
w:alguna	^@AL
w:all	;;_I
w:alle	Q8/m
w:alleen	hJ<C
w:allow	7Z:Q
w:almeno	O@B[
w:alor	72_L
w:als	]'<Z
w:also	=JUX
w:altrimenti	2aES
w:am	<MaL
w:amount	LdK<
w:anche	[A/W
w:ancora	PD;a
w:ander	Q;NT
w:anno	mMV/
w:annuo	JI5k
w:année	WV_8
w:another	NG0c
w:answer	ICJa
w:ante	V"&a
w:antelación	Y@NL
w:anticipación	N@CY
w:anualidad	jMD7
w:any	OC<_
w:appeal	MBKa
w:appli	A@YM
w:apply	=EEh
w:aprè	1U"h
w:are	RW'V
w:arrendamiento	[Ia=
w:arrendatario	Z@@N
w:arriva	F?L_
w:arrive	BJf;
w:article	<NIa
w:as	[E7T
w:ascensor	JE?e
w:assureur	KKDa
w:así	U;1_
w:attention	Z;VF
w:attiron	]=VB
w:auch	JfT9
w:aufhören	aKHC
w:auszug	V@LS
w:auto	C>RZ
w:automatisch	OK:b
w:automática	FHAa
w:aux	?:1t
w:avant	W/9[
w:avanti	dER@
w:avez	7OYM
w:avis	_%DQ
w:avisa	?JIc
w:aviso	c/2L
w:avviso	7HFk
w:año	Z>XG
w:back	899w
w:bailleur	=IDg
w:balance	FL@a
w:banco	4R2e
w:bank	A?Bl
w:basta	O^l.
w:bastano	aF>E
w:because	XGa@
w:bedrag	CW7R
w:been	JA,q
w:before	O@=a
w:begleichen	LiK7
w:bei	PH+_
w:beim	G?RY
w:bent	7<Ne
w:bericht	8G>k
w:berth	VJa?
w:bescheid	aKKE
w:beschwerden	I?Me
w:betaal	NfN:
w:betaalt	@hIC
w:betalen	@VDO
w:betrag	>bFE
w:beträgt	@De@
w:bewaar	AD9n
w:bezorgd	MfN:
w:bezwaar	L3Lo
w:bij	ON?V
w:bijna	?Fe>
w:bill	BaAH
w:binnen	2a-X
w:bisogno	EGe?
w:bitte	EN9a
w:bleibt	B@7m
w:blijft	9=4t
w:blijven	B?;o
w:bond	D9aD
w:box	^[Q<
w:brauchen	cA?@
w:brief	oaK.
w:but	?X=V
w:cada	D<Ja
w:calendario	^a@:
w:can	U=PP
w:canone	N<2l
w:car	^C<K
w:card	EHaD
w:carencia	EC4m
w:carry	>GU[
w:carta	iD?>
w:carte	8J2d
w:cas	@.Fm
w:casa	6;9s
w:caso	O*1i
w:ce	Nk-F
w:celle	TEc;
w:certificada	g=F=
w:certificat	GG=h
w:certificato	GH5n
w:cessazione	J;M_
w:change	GFEb
w:changer	VH?[
w:charg	EF<h
w:check	DBBj
w:chi	^P@H
w:chiedere	F:Dl
w:chiusura	LDEe
w:ci	S_K>
w:cierre	dBAA
w:cirugía	GD9i
w:claim	C?:q
w:client	P>,i
w:cliente	4;In
w:clos	@K[L
w:cláusula	?EOa
w:cobertura	:V6a
w:code	:JFg
w:come	B4aM
w:complaint	JAIf
w:completion	SkI5
w:compte	aV<G
w:compter	=NMX
w:comptez	F>Aj
w:comunica	]Ga9
w:conclu	KIf>
w:condition	[ZS;
w:congé	cAKA
w:conservé	>>=k
w:consommation	;JGg
w:contester	I8Ck
w:continu	^Gc5
w:conto	R?8b
w:contract	[Mc5
w:contrario	]T=I
w:contrato	E8ZT
w:contratto	IMd@
w:copertura	Z?>U
w:correo	VDf4
w:corte	H5Il
w:costo	G;:k
w:così	PL?[
w:cover	>@Qa
w:cualquier	9aFR
w:cuando	BDCd
w:cuenta	IM;[
w:cumple	NGaA
w:cuota	?3>u
w:customer	QB;^
w:d	KI5_
w:d'année	ZL^<
w:d'avance	cD[9
w:da	7_FV
w:dabei	;JVP
w:dal	4KKa
w:dalla	D[:R
w:damage	LAKb
w:damit	D1Ya
w:dan	E:Ma
w:danach	>RZM
w:data	Jaa7
w:daten	E>Hg
w:dato	E;Dl
w:davon	OK@Y
w:day	QC=]
w:debe	eW]0
w:deberá	K>Aa
w:della	N_;M
w:delle	O:@^
w:demande	QC4[
w:demeure	KfB?
w:den	iM>C
w:dentro	Da@L
w:denuncia	AN:Z
w:deposit	E>Hf
w:deposito	HG?d
w:depui	B71v
w:depósito	XaL=
w:derecho	:X>U
w:derzeit	>EaH
w:des	LM1a
w:descuento	B^8P
w:desde	=bJD
w:desistir	GLCa
w:despué	21Ep
w:deuda	J@?e
w:deux	O78k
w:deve	V3C]
w:devuelve	K<Ki
w:deze	<pR2
w:dice	[E2V
w:die	N0If
w:diefstal	A:Dk
w:dies	9ZDO
w:diritto	J58i
w:disdetta	aGR@
w:dispone	Ei=:
w:dispose	I=Fg
w:disposez	?^AN
w:dit	>F=e
w:do	eD3B
w:doce	MHe:
w:document	HKFb
w:doen	@;2p
w:doet	pC@1
w:doit	[3Ch
w:don't	C>Bl
w:donc	X>8a
w:donné	_;MJ
w:door	M8VR
w:dopo	B'Rb
w:dos	E<=n
w:dossier	FFIc
w:droit	=M_J
w:due	UL-[
w:dura	H;bC
w:duración	B?q8
w:durante	<>3w
w:durata	;8o8
w:durch	9JBf
w:durée	G7q6
w:dus	778v
w:duurt	H@h9
w:défaut	Id?B
w:délai	TS)U
w:dénonciation	V@LO
w:dépôt	HgI;
w:día	?V8a
w:dürfen	B=Ki
w:een	W9TQ
w:eerder	B?Q_
w:eerste	I>]H
w:effect	LIaD
w:eigen	;HWT
w:ein	7RDd
w:einddatum	NFbD
w:einde	YC:P
w:eine	IdPA
w:einer	T<>Y
w:einhaltung	eFG=
w:einmal	CFaC
w:eintrag	KBGd
w:elk	?HTW
w:elke	@=:s
w:elle	d7Z=
w:email	SJ<S
w:empieza	@DUU
w:en	@UGX
w:end	B>Na
w:ende	aGOB
w:endet	PId:
w:ending	BDp3
w:ends	NG;a
w:enough	eLL>
w:ensuite	X>;[
w:enter	>MMd
w:entonc	Q>ZM
w:entrega	JBHg
w:entro	,a5U
w:envoyée	@AV^
w:equipo	E:Sa
w:er	R<UO
w:era	68aS
w:erhalt	DcJA
w:erhalten	FdI@
w:es	YQ^;
w:esa	HHg:
w:escrito	dBK?
w:essere	:;Qc
w:est	V;TN
w:esta	9aKE
w:este	NU:S
w:está	7DaP
w:etwa	>IEi
w:eur	FX@S
w:euro	@Vc@
w:every	?F6t
w:expir	PHaC
w:expiry	TK@V
w:extend	_F:L
w:extract	SUX@
w:factura	5aGG
w:facture	DhC9
w:facturé	K3Dg
w:fait	WA_>
w:fall	i0K=
w:familia	=BNa
w:fare	<_@I
w:fattura	>g@<
w:faut	k?5<
w:fecha	Y+QQ
w:fermo	D?=m
w:fijo	<?aO
w:fin	f5LB
w:final	BKMa
w:fine	q=>3
w:fino	GT<a
w:first	N?NW
w:fix	LELa
w:fixed	A;cC
w:for	N<MZ
w:form	H>Jg
w:formule	@Il5
w:fr	@h8?
w:frai	:aCN
w:free	AFBg
w:frist	]D:O
w:from	]N6N
w:further	ScO>
w:für	U5PS
w:gaat	?BXQ
w:garantie	A:.|
w:garantía	M;6o
w:geben	NF=^
w:geef	=AIg
w:geen	K9<f
w:gegen	F-Hw
w:geht	fFB?
w:geld	A;Hm
w:geschlossen	NGi5
w:get	::<t
w:gilt	W4b?
w:give	Y7<S
w:giving	=KLf
w:gli	MZ9N
w:go	=GBh
w:goed	A:6o
w:graag	R;=X
w:grati	>>7p
w:gratuitement	CD;n
w:ha	:0^W
w:haben	L0Gf
w:hace	6W9U
w:had	T5QS
w:haga	CBDc
w:hai	:Z]B
w:has	S4KZ
w:hasta	<IVT
w:hat	J0YW
w:have	V,1g
w:hay	o>59
w:hear	^E@G
w:hebben	J7YX
w:hebt	8gY;
w:held	LJBb
w:herinner	DdIA
w:hiermit	Bh[2
w:hinweise	C9Bn
w:hoeft	E<YX
w:home	>IFg
w:hoy	J;<l
w:huur	@DKa
w:huurder	I>;g
w:hábil	.UPV
w:höchsten	<A?o
w:ich	hEH<
w:igual	ZHa8
w:ihn	[E@J
w:ihnen	*T/f
w:ihr	Z:[D
w:ihre	;FCg
w:ihrem	?JGe
w:ik	R;ZI
w:ils	MbL<
w:im	RU?N
w:immer	<ERa
w:inachtnem	cH:C
w:indeterminato	@KaL
w:informe	CIFb
w:initial	MHe;
w:innerhalb	@ZNJ
w:innert	De?A
w:internet	DaY:
w:into	U;[K
w:invece	iD<A
w:inviata	D9<j
w:invitiamo	NgK8
w:invoice	DZ@L
w:iscritto	gHE=
w:isn't	QaG@
w:issu	Kca4
w:issue	IY^=
w:it's	c7ND
w:its	MU?U
w:iva	M@8f
w:ja	IDBb
w:jederzeit	6FBm
w:jetzt	9@5r
w:jour	GY=R
w:jusqu'au	Q9TQ
w:jusqu'à	?FLc
w:just	7IWX
w:kalenderjahr	NCBa
w:kan	Q=7]
w:kann	O^>I
w:keep	XC^>
w:keine	4E>q
w:kept	GI>f
w:klachten	J/Fs
w:km	KAAc
w:kommen	_aH9
w:komt	NA<b
w:kostenlo	HEIb
w:krijgt	/[1]
w:kunt	=>Eq
w:kwijtscheld	M=Je
w:können	O3?a
w:kündigen	Y>CL
w:kündigungsfrist	a?5G
w:l	25?u
w:l'abbonamento	9A[N
w:l'abonnement	F=Ja
w:l'anno	XA=W
w:l'app	ME9e
w:l'avance	a=LE
w:l'envoi	=a?F
w:laat	Y9?R
w:landlord	:UI]
w:lang	<+]P
w:langer	8;;n
w:las	FK"k
w:lassen	??Gj
w:last	;7VW
w:late	DU<U
w:laten	?G>h
w:later	5A?r
w:laufzeit	T6c=
w:laut	RB@Y
w:lavorativi	J/Ap
w:law	?OYO
w:lease	WHc:
w:least	VR6P
w:leest	8Gp0
w:left	B>=n
w:lei	6Y4[
w:les	9T1e
w:less	^@AN
w:let	^<VC
w:letter	DY?P
w:lettre	aEKA
w:letzten	;=;o
w:ley	H_:M
w:licence	QKaA
w:lift	KHCd
w:like	J@aF
w:limite	94Au
w:livraison	V2Jf
w:llegado	aKIB
w:lo	VH0Y
w:locataire	^>AM
w:location	:EaP
w:loi	@PDZ
w:long	aL?I
w:look	GE:m
w:loopt	U;TN
w:looptijd	YFl.
w:lopende	_IU=
w:los	/Z"c
w:luego	D>?e
w:ma	PV:M
w:maand	@K?j
w:maar	eAY8
w:mail	oQ=7
w:make	@74r
w:mal	O=H[
w:mancanza	Ea2W
w:massimo	A7?p
w:matter	CKCd
w:may	5?@y
w:me	lY>4
w:medico	DA1t
w:meer	T4>i
w:meet	=GAj
w:mehr	a;RH
w:meld	??<k
w:melden	>)Ev
w:member	ZF=S
w:meno	[@=L
w:merci	aa<6
w:mes	8BFn
w:mese	BC9h
w:met	Q1OW
w:metton	LhL7
w:mi	e;R:
w:miete	ZI?N
w:mijn	YD^:
w:mindesten	F?Cf
w:mindestlaufzeit	PEj4
w:minimum	9<[S
w:minsten	T>8W
w:mismo	K5UW
w:mit	L;Ea
w:moet	VB>a
w:mogen	?ACk
w:moin	W6BW
w:mois	QV_:
w:moment	-B4z
w:momento	.GFq
w:month	6E@s
w:mora	<25r
w:more	T@:_
w:move	D>Fd
w:muss	a8;Q
w:más	:I4l
w:máximo	=@:m
w:médiateur	KCHa
w:médiation	MHFa
w:médical	FI?f
w:mínimo	S?aE
w:n	TeM6
w:n'a	F>UV
w:na	7R=_
w:naar	X:DR
w:nach	2a/a
w:nada	MaZ>
w:nadat	HcI@
w:natural	Pf1B
w:ne	J.7l
w:need	YB;O
w:nel	>a6O
w:net	>s11
w:netto	Ba=I
w:neue	=ECk
w:new	.;aU
w:next	CE;g
w:ni	;^;N
w:nicht	dJHC
w:niente	=D>i
w:nieuwe	TH=V
w:no	[6QO
w:noch	:0Go
w:nog	.Z*b
w:noi	L@=a
w:noleggio	V@XH
w:norma	H?<m
w:nosotro	6>Gk
w:not	][:D
w:noth	PE4_
w:notice	QI8Z
w:notifica	AaCC
w:notificación	NR?S
w:notification	M<Jd
w:notre	<T=[
w:nous	aJ@N
w:nouveau	9G;n
w:nouvell	FLAf
w:nuestra	TW>K
w:nuevo	Z04b
w:number	VE?V
w:numéro	I@[P
w:nuove	8LEh
w:nuovo	>D>k
w:nur	S6_F
w:nächste	dVC?
w:o	VV9P
w:obra	A<6n
w:oder	^:;_
w:off	8.Zb
w:offert	C=ST
w:office	f>H@
w:oggetto	<8iC
w:ogni	I:.u
w:ohne	TdJ<
w:old	FH;k
w:oltre	;c8H
w:om	4Q<a
w:ombudsman	HHJc
w:on	M6WT
w:once	?NAa
w:only	?A]I
w:ons	^.NM
w:ook	F;4k
w:op	PBdA
w:open	BE<h
w:opgezegd	>H<g
w:opnieuw	>B7q
w:opzegg	aJ=H
w:opzeggen	k?:=
w:opzegtermijn	J3?_
w:or	e@KB
w:other	_A<G
w:otro	a5QJ
w:ou	Fk,E
w:oud	JI8i
w:our	4OM]
w:out	I8F_
w:ouvrabl	A;Bj
w:ouvré	H39m
w:over	NL:^
w:overeenkomst	IGe?
w:overmaken	LaN?
w:p	?ISa
w:paga	_.>X
w:pagamento	7_:L
w:pagar	Hm;6
w:pago	<P<Z
w:paid	>W8T
w:paiement	<Q<W
w:par	dLW8
w:para	X^6E
w:park	:@Ap
w:part	X=GQ
w:parte	U7XK
w:partei	OaGC
w:parti	VA=V
w:partir	1MEc
w:partire	IBEa
w:parviendra	DAJg
w:pas	J-Ce
w:pasado	B>R[
w:pass	K>Fh
w:passé	Cd:L
w:payable	HwD(
w:payment	AU<T
w:pendant	<6Dl
w:per	]-IV
w:periode	_G>M
w:periodo	^?UE
w:permanencia	2@fK
w:pero	<:Ka
w:person	?LFe
w:petit	GF7h
w:peut	8/9}
w:piano	<>;k
w:più	=^BR
w:plan	SD<[
w:plazo	HHm9
w:please	Jo>=
w:plus	H@?e
w:podrá	K7@d
w:poli	Z>WG
w:por	i>U;
w:porque	^aX5
w:possible	;GAk
w:possono	>BHd
w:posto	R^5E
w:potenza	LBId
w:pratica	KDIa
w:preaviso	e=6F
w:preavviso	a=AD
w:premie	D6:n
w:premium	<COa
w:première	FDFa
w:prend	HCHe
w:presentar	F9@n
w:presente	3r19
w:previo	a;?H
w:prezzo	:DLa
w:price	:IMa
w:prima	Y:?R
w:primero	C>;m
w:primo	Z8;[
w:prior	]I>N
w:prorogato	SI7^
w:prorrogado	UKa?
w:prossima	aEBC
w:provider	DHEd
w:provision	@RHV
w:prueba	H?SW
w:préavi	l0/D
w:présent	E?N_
w:prévenir	4FCn
w:próximo	Rc[6
w:ps	BEi;
w:pued	5@@p
w:puede	:J7j
w:puis	@USN
w:put	>Y9R
w:può	1N>h
w:période	:@]T
w:qr	LjL6
w:qualsiasi	9JHg
w:quando	2Z:[
w:que	L:N[
w:queda	H/ZR
w:qui	faP3
w:quien	bHDB
w:quindi	8W5W
w:quota	X]?F
w:qué	>ESU
w:rappel	8T@W
w:rata	?BDh
w:rate	P7XM
w:reach	OT>S
w:read	CGEa
w:recedere	BABc
w:recepción	FfDA
w:rechnung	8jB=
w:rechtzeitig	;GEh
w:recibo	:c3K
w:reclami	J@F_
w:recommandé	gPE;
w:recommandée	hFP5
w:reconduction	N>PT
w:reconduite	WHa9
w:record	PJ<a
w:recour	G?Id
w:reken	UbU9
w:rekenen	?YKM
w:remain	WJ?S
w:remboursement	J;Ig
w:remplacé	HC9m
w:rendez	>@Ih
w:rendu	?9Fk
w:renewal	5P=n
w:renouvelle	_L_7
w:renouvelé	TJ8W
w:renovación	>EBf
w:rent	?N;f
w:renueva	fGV;
w:repart	aIPC
w:report	A9Hl
w:reposición	N7Ea
w:rest	:EXP
w:resta	?C:q
w:reste	E>Ci
w:return	K2Al
w:richiesta	>9Dm
w:ricorso	I7Bn
w:rien	96Bm
w:right	?a=E
w:rinnovo	Y?aB
w:rinuncia	iKF9
w:ritardo	K=Dj
w:ritiro	[6BP
w:ruht	IDLa
w:rule	RE@X
w:runs	_EW=
w:règlement	V[V:
w:réception	PS8T
w:réclamation	H;Dj
w:réponse	JEDb
w:résiliation	hC@>
w:s	d5Z=
w:sa	RN@R
w:sagt	dLJ<
w:saisir	LD?f
w:salvo	aRAD
w:same	aG4U
w:sans	3IFg
w:sauf	b<ND
w:save	IJDa
w:scade	RCh7
w:scadenza	a4RJ
w:schade	G;Ej
w:schreiben	FgC?
w:schriftelijk	r3>9
w:schriftlich	^@SC
w:scritta	HaV?
w:se	W=UK
w:seguro	@JXQ
w:sein	[E;R
w:seit	C??m
w:send	HV?S
w:senza	?VVP
w:sera	KI(j
w:service	O@=a
w:servicio	WP9P
w:shall	GGAb
w:shown	LCCa
w:sich	T6RU
w:sie	XK7U
w:siempre	=9Bm
w:siguient	:[<M
w:siguiente	RE<X
w:since	C=;m
w:sind	<JUX
w:siniestro	E99l
w:six	UL]@
w:so	a:GP
w:socio	cGU;
w:soin	K9Hh
w:soit	XWV=
w:sola	?WHQ
w:solito	I<;l
w:solo	a9QC
w:somme	A_W@
w:son	g.9M
w:sono	6P_F
w:sonst	aW;D
w:sont	<Z8T
w:sous	ON9Y
w:souscrit	JMaA
w:später	AIEc
w:staat	YB:a
w:stand	E=>i
w:standard	bGI@
w:statt	E8TV
w:stesse	aMEC
w:still	HF<i
w:stillschweigend	YL@O
w:stoppen	bBX:
w:stuurt	b<DE
w:sua	XC_@
w:subject	C@7k
w:sul	fD3M
w:suo	UB6d
w:superada	JG9g
w:sur	OJ3_
w:sus	JD?^
w:suspenso	EBHf
w:tag	DKEb
w:take	<,Mw
w:tard	NV.W
w:tardar	FD>b
w:tarif	@E<n
w:tarjeta	KHaB
w:tauschen	IEJb
w:tegen	_?4P
w:tegenbericht	[J?P
w:telken	a?KK
w:tell	M6@c
w:tempo	5UL[
w:ten	IN:]
w:tenemo	@GDf
w:tenzij	a>?K
w:term	IHp5
w:termijn	e?PB
w:termina	>:TW
w:terminate	>KKa
w:terug	E?Bg
w:tevoren	V<4T
w:textform	]C9R
w:than	E=7n
w:thank	KKAc
w:the	H>Qa
w:them	HIIa
w:there	Va;I
w:there's	CMEe
w:they	_:2K
w:this	8[NQ
w:ti	>E<k
w:tien	B?ZL
w:tiene	3GO^
w:time	Ha3U
w:toch	N<Ae
w:told	<A?i
w:tomador	UH<R
w:ton	WCc:
w:tous	L@Eg
w:tout	>26v
w:toute	[7VF
w:transcurrido	J[;N
w:tras	[<BR
w:trascorsi	E4Ap
w:treinta	a?AN
w:tribunal	IN=]
w:tu	Q8^F
w:tutto	R5MX
w:término	aB[<
w:u	?XWH
w:uit	=>Ma
w:uiterlijk	UI?T
w:un	cV>A
w:una	G;M^
w:under	<EWT
w:unles	lKF;
w:unpaid	J]=J
w:uns	h.IF
w:unter	h>E=
w:us	V2:b
w:use	CIGf
w:uso	IBf>
w:uw	P/N]
w:va	a<>U
w:vale	;SYI
w:vanaf	;V3a
w:vanno	T=>b
w:vanzelf	??k8
w:vast	A?bF
w:vencimiento	af*>
w:vengono	HACg
w:verhuurder	4HDl
w:verlängerung	CD7g
w:versement	?aBF
w:verser	HuD+
w:versé	C:Fg
w:vertragsende	QBAa
w:verzekerd	@CJa
w:verzug	@ZJN
w:vi	XW]9
w:via	a5ZA
w:viene	Z:8Z
w:vigencia	PAi7
w:vigente	;DWV
w:vigueur	JI@b
w:vincolo	>DZL
w:visit	=GFi
w:vol	[9TP
w:voldoen	OgN:
w:volta	<F8q
w:vom	I.Qb
w:voor	O0aM
w:vooraf	GR9^
w:voorhand	f@:B
w:voortgezet	SH2_
w:vorher	M2D[
w:vos	O0Be
w:votre	]&cA
w:vraagt	?8Ep
w:vuole	gBP8
w:vóór	QJ9_
w:wait	ZH:T
w:want	iE<;
w:warn	HEAa
w:warranty	KFAd
w:was	86P]
w:we	U96_
w:we'll	0WaL
w:weer	N;Ba
w:wegen	NCAa
w:weiter	H?H_
w:weitere	HHBb
w:wenn	[O9N
w:wer	R=8W
w:werden	=S=^
w:weten	O8:Z
w:where	NI?a
w:which	G<O_
w:who	dZ;=
w:wie	SL,X
w:wij	>GIa
w:will	@PI_
w:winter	[Ie7
w:wir	?a9[
w:within	:V<Z
w:without	CW<X
w:wollen	gII:
w:worden	L/4k
w:would	JI?^
w:writ	c:LD
w:written	eC<F
w:wurde	NBaC
w:während	KBGd
w:x	??2p
w:ya	N6LZ
w:year	t@K1
w:you	E;U]
w:you're	LBaD
w:your	K@aI
w:zahlung	?^HI
w:zeggen	SW6O
w:zelf	G?Ha
w:zich	M<<e
w:zij	QI9Z
w:zijn	W^5G
w:zit	SBb>
w:zonder	KC9c
w:zu	0a4W
w:zugang	D^@H
w:zum	qL8:
w:zur	8H>d
w:{x}	P9jD
w:¤	0UOY
w:à	Y[<J
w:ça	MX?Y
w:è	N6H_
w:écrit	T8TN
w:été	22]Z
w:être	F.Aw
w:überweisen	<eJ@`,
};
