// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LENGTH_TABLE: LearntTable = {
  scale: 0.04896,
  lines: `a:!	N'/u
a:#	0DNa
a:%	?.;y
a:.	M=Kd
a::	0N%~
a:?	+YPM
a:a	NV@R
a:aan	3NSa
a:ab	[bD9
a:ablauf	o:A@
a:abzug	MeF;
a:after	3D4t
a:agreement	VG@[
a:ahead	b=;G
a:almeno	:LLa
a:als	<5Oj
a:am	DNl?
a:an	=KJ^
a:anche	aK?D
a:ander	QA<Y
a:année	DMc@
a:ante	d)%M
a:antelación	QF=V
a:anticipación	VA@O
a:anticipo	LH@Y
a:aprè	)[&a
a:are	LC;g
a:arrive	DLg9
a:art	<PXS
a:as	CI>d
a:assureur	KLDa
a:at	0ZVL
a:auf	gb;7
a:avant	a33O
a:avec	U?EW
a:avis	;;Dk
a:aviso	<>Am
a:año	>?aL
a:back	DGCc
a:bank	IEMa
a:be	^Oa=
a:before	U@.X
a:begleichen	LiK7
a:bezorgd	MfN:
a:bij	OG:]
a:bill	J<Kh
a:binnen	Q2=g
a:bis	4Xk6
a:brief	ea<7
a:but	GC>g
a:calendario	ea@4
a:cancel	UK<U
a:carta	_H=B
a:caso	P=BY
a:ce	?s96
a:cette	bMHC
a:charge	FDHg
a:che	aOJD
a:chi	6KUY
a:ci	Va5I
a:cirugía	GD9h
a:claim	LGFa
a:cliente	7JLe
a:como	WA>a
a:compter	<NMX
a:con	7I9p
a:condition	FLAc
a:condizioni	@J<f
a:contract	[C_>
a:contrario	8[=U
a:contrato	=CYY
a:contratto	[aJ?
a:così	FL?b
a:cover	BIBg
a:cumple	IKk5
a:curso	cHI@
a:d'avance	aEV>
a:da	5cWN
a:daarna	>Vi8
a:dag	TUa@
a:dal	9QJV
a:dalla	*X8a
a:dan	76Zc
a:danach	XZa8
a:das	dd83
a:dat	M8QT
a:data	T_U:
a:date	PaKA
a:de	Oa:R
a:del	Pa:G
a:della	af6<
a:delle	7GDk
a:demeure	D:Kg
a:den	iPC=
a:der	ZZ2G
a:des	_V;F
a:desde	5dAG
a:despué	J;SV
a:deze	CzE'
a:di	a=?Q
a:die	W">r
a:dies	@hG<
a:disdetta	7H]Q
a:do	eF9?
a:don't	IECc
a:donc	Q::e
a:door	MCd@
a:dopo	Y==V
a:droit	B<R]
a:due	G66n
a:durch	GIFb
a:dénonciation	6JR]
a:día	>[?M
a:each	>SOS
a:een	@0aS
a:ein	B77m
a:einddatum	SGd>
a:einde	YD?M
a:eine	?BAh
a:einer	>FFg
a:el	Ea]:
a:end	E?TY
a:ending	BHi9
a:entro	;=1v
a:er	RHa?
a:erbij	5CZP
a:erhalt	LiM7
a:es	B4Me
a:est	YVT>
a:está	:GZQ
a:euro	2ah7
a:expir	[La=
a:expiration	aON?
a:fall	:FWV
a:fattura	FaAB
a:fecha	Y4@V
a:fee	DHKd
a:fin	k>K=
a:fine	fLK;
a:for	;HYT
a:frist	X:GP
a:from	JF>a
a:fällig	AbDD
a:für	a>SJ
a:garantie	C@7o
a:geen	D<>j
a:gekündigt	hI:E
a:geschlossen	CIk5
a:go	?KLb
a:grati	BA:k
a:has	G?NZ
a:hasta	55]S
a:have	G<An
a:heeft	ECIc
a:het	aK<H
a:hábil	0Z4X
a:i	TaP>
a:if	I7Ia
a:ihnen	BCCi
a:ik	4GWW
a:il	9TVN
a:im	X.2Y
a:in	].IR
a:intende	aNX;
a:is	[TP@
a:issue	J]d4
a:it	Y9CQ
a:it's	ZG]?
a:its	K>H_
a:je	JG/_
a:jour	=^>Q
a:kann	:^CK
a:km	HDBf
a:kündigen	Z?CL
a:l'avance	a=@F
a:l'envoi	<a>E
a:l'échéance	cV=>
a:la	LW/Y
a:lang	G+ZN
a:las	7C8v
a:last	QI@[
a:late	IFIb
a:later	8BAo
a:lavorativi	K.Ap
a:le	DGgF
a:lease	ZL]=
a:least	>MBf
a:les	b[@=
a:lettre	bJQ<
a:ley	EEIa
a:lo	RQ+c
a:loi	A3Do
a:loopt	[@ON
a:los	A34x
a:mail	a_O6
a:may	FC@g
a:me	L=1a
a:melden	C/Jo
a:mes	9IHj
a:met	S9[J
a:mit	?7Y_
a:mogen	CCDh
a:moin	WI9W
a:mois	<AdD
a:moment	@G4o
a:month	BGEf
a:move	ICJd
a:más	0W-f
a:même	>HS[
a:na	8S0_
a:naar	T</Z
a:nach	8a9O
a:nadat	HbI@
a:natural	Qg2@
a:ne	OB0i
a:netto	B]>H
a:new	DKDa
a:niet	?7SZ
a:nieuwe	UJ=T
a:no	J.:g
a:nos	=a@U
a:not	aEOE
a:notice	CM*h
a:notification	M;Je
a:nous	LP%d
a:o	TW)[
a:oder	Y0Kk
a:of	XL;V
a:off	IF@f
a:ohne	Ba]:
a:ombudsman	IHJb
a:on	J,K^
a:ons	S85h
a:onze	[P:J
a:op	]?k1
a:open	DF>e
a:opzegtermijn	EA=c
a:or	jC@>
a:other	@HGf
a:otro	Z?b<
a:ou	Ga>I
a:oud	JI8i
a:our	<DOa
a:out	T?SK
a:ouvrabl	F=Gf
a:ouvré	55:u
a:over	aWU>
a:para	5e5R
a:part	GDIa
a:parti	@ML_
a:partir	?HM[
a:pas	K;1l
a:pec	CJ8g
a:per	L'Ja
a:period	aLY9
a:periodo	XNY@
a:período	]Ma;
a:peut	J<Bk
a:plus	/ACp
a:por	n)[0
a:preaviso	^G<J
a:preavviso	lE98
a:presente	DwA)
a:price	HL@a
a:prima	^;)R
a:prior	jKK8
a:prix	II?d
a:préavi	J@;b
a:présent	FA@f
a:puis	D@VW
a:può	:?;o
a:que	<QJ]
a:qui	[d?;
a:rate	>DcB
a:recepción	HgE;
a:recibo	IdBA
a:reconduction	=JaP
a:rekenen	?YJM
a:renew	bT^4
a:renewal	IF@b
a:rental	?KGe
a:rinnova	HKaJ
a:rinnovato	aNX;
a:réception	FZ<Q
a:s	c>5K
a:sa	LDIa
a:salvo	1IGo
a:same	9H7n
a:sauf	5HWY
a:scadenza	i7KA
a:schreiben	EiJ8
a:schriftlich	lCT3
a:se	ESn9
a:sein	fIE<
a:senza	O^]<
a:sera	VJ9a
a:service	FJFa
a:shown	DGFd
a:si	N.UR
a:sich	a;g8
a:sie	F6QZ
a:siempre	>AEi
a:siguient	@V@P
a:siguiente	YI>V
a:sin	^aO8
a:since	C>;l
a:sofern	9JYQ
a:son	U@6c
a:sonst	bHBD
a:spätesten	?aAH
a:stilzwijgend	TLd8
a:su	aSHC
a:sul	iHC?
a:superada	IG9g
a:sur	F@8o
a:tacitamente	RM]?
a:tard	>L9h
a:tegen	QK6]
a:tenzij	6KEh
a:term	X>a<
a:termina	=BYL
a:termine	JEe@
a:terug	I1Eq
a:tevoren	W<8R
a:than	:LIg
a:that	a4:P
a:the	DIFa
a:then	EEaE
a:they	^B;H
a:this	6bQG
a:tien	FF?h
a:time	EF=m
a:to	P;VQ
a:tot	FGbA
a:tout	JKAa
a:u	(F@l
a:um	[Aa7
a:un	eXB<
a:una	,>7}
a:und	LGz)
a:unles	%FNn
a:uns	N@TR
a:us	=27u
a:usted	@:=r
a:uw	b:QI
a:va	[>WI
a:vanaf	EX;S
a:vencimiento	g]6:
a:verlängert	GDbA
a:verlängerung	QJ=T
a:via	d>@C
a:von	9/Ra
a:voor	Q4aH
a:vooraf	G=9e
a:voorhand	f@:B
a:vorher	O49a
a:votre	W7LT
a:vous	BQ7c
a:want	jI@8
a:warn	HFBa
a:we'll	K>If
a:wenn	;L?k
a:werden	?ZEP
a:weten	K;<]
a:which	U?LY
a:wieder	Y[P>
a:wij	;:Bn
a:will	M[Z?
a:wir	[S>I
a:wird	U5F[
a:with	OU8W
a:without	KH>f
a:worden	V3?_
a:wordt	W]O?
a:writ	QD8X
a:written	PE=[
a:x	H64p
a:y	4;dU
a:ya	@8Jd
a:year	gKC=
a:you	L0Jb
a:your	PP'^
a:zijn	TV=N
a:zu	;i@B
a:zum	mS@8
a:{x}	C,~7
a:¤	%ELg
a:ça	FE7l
a:è	M-Jb
a:être	K;Hh
aa:# #	NN6Y
aa:# %	C"=~
aa:# euro	4Qj>
aa:# km	KHCb
aa:# {x}	KC4m
aa:# ¤	-=[Z
aa:. #	M/]P
aa:; in	@HVU
aa:a #	A?=o
aa:a la	fOCA
aa:a partir	F<VT
aa:aan vast	BIDe
aa:ahead .	S?AV
aa:al {x}	FEaC
aa:am {x}	BIm7
aa:an .	4D?s
aa:ante .	Y=:N
aa:ante de	I@I]
aa:anticipación a	mLK2
aa:aprè la	BZ<O
aa:aprè mise	D=Kf
aa:art .	=;[[
aa:at the	Aa9N
aa:at ¤	MNAa
aa:au moin	aKAG
aa:au plus	@R;b
aa:avant .	8;@m
aa:avant l'échéance	eJD=
aa:avant la	R>?W
aa:avant le	?ICe
aa:avant son	cNFA
aa:before the	YI@M
aa:before {x}	gOH:
aa:begleichen .	LhL8
aa:bij u	L^[;
aa:bis {x}	?Dj:
aa:brief bij	NbN>
aa:dagteken .	N=Nd
aa:date .	fHCQ
aa:date of	DlF5
aa:de #	Fcc3
aa:de antelación	SF@S
aa:de dagteken	M;Mf
aa:de garantía	HDFe
aa:de la	@M;_
aa:de las	<JCj
aa:de preaviso	aH=G
aa:del {x}	S8Qa
aa:della presente	HnE1
aa:della scadenza	gKK8
aa:desde el	<hO8
aa:deze brief	JjK6
aa:di preavviso	lE97
aa:dies schreiben	EiJ8
aa:du {x}	M9>f
aa:e così	GLAa
aa:e si	EMl6
aa:einde van	XK@L
aa:einer frist	FM;f
aa:el {x}	,-r>
aa:en demeure	D:Kg
aa:en el	T7>a
aa:ende der	eJG;
aa:er nicht	;L@i
aa:es nicht	GM<h
aa:fecha de	Z5I[
aa:fin de	aIEF
aa:garantie .	KKFa
aa:gekündigt werden	@LMb
aa:gekündigt wird	iMK5
aa:hasta el	:>XS
aa:het einde	YD?M
aa:hábil .	?6Cr
aa:hábil siguient	N3Mn
aa:il {x}	2Oj:
aa:in textform	gFK?
aa:in writ	VD>Q
aa:invoice .	McL=
aa:jusqu'au {x}	IKe;
aa:l'échéance .	V?AU
aa:la date	6VEY
aa:la fecha	Z5I[
aa:la fin	b?@H
aa:la ley	EEIa
aa:la notification	M;Je
aa:la recepción	KfL:
aa:la réception	IY=R
aa:las part	@MFe
aa:lavorativi .	EADk
aa:le {x}	=Jo3
aa:mail .	baH7
aa:met {x}	>JaC
aa:mise en	D:Kg
aa:mit einer	CM9h
aa:moin avant	dMI;
aa:más .	=HFi
aa:na de	DW@P
aa:na het	I<Hg
aa:nach der	:QGW
aa:nach zugang	GbE@
aa:nadat deze	LhM8
aa:netto .	JmL2
aa:nicht mit	GM<e
aa:nicht {x}	>N?k
aa:notice .	'XBl
aa:notice before	CHGa
aa:notice in	DFGa
aa:notifica .	G9Ij
aa:of this	>bGC
aa:of {x}	;TWZ
aa:ohne abzug	MeF;
aa:on the	<J<m
aa:on {x}	A7W[
aa:op de	B@Ma
aa:op voorhand	f@:B
aa:op {x}	:?m7
aa:opzegtermijn .	ME@Z
aa:out .	^AY@
aa:ouvré .	ABAk
aa:para cirugía	GD9h
aa:partir de	I7Ek
aa:plus .	:FJk
aa:plus tard	>N<d
aa:preavviso .	oJ<2
aa:presente .	HkF5
aa:prima della	fH@C
aa:prior to	lLM5
aa:que se	SHc;
aa:que vous	9B;p
aa:ricevimento della	LjG6
aa:rinnovato per	]NU<
aa:s notice	bI@B
aa:salvo disdetta	?MBe
aa:salvo que	>MHe
aa:sauf dénonciation	=MAf
aa:scadenza .	hD=>
aa:schriftlich gekündigt	aMDD
aa:se termine	UKa=
aa:sein .	aMJ@
aa:si intende	aNX;
aa:son terme	aNLA
aa:suivant la	AHMb
aa:termine le	UKa=
aa:terug .	K7Mj
aa:textform gekündigt	aOO@
aa:the date	BvC+
aa:the end	IJ>a
aa:the same	=I:o
aa:this letter	A;Kl
aa:to the	[E<W
aa:to {x}	BLd>
aa:unles you	>MDi
aa:van de	aW7K
aa:van tevoren	V=9R
aa:vast .	>JEi
aa:vencimiento .	a=BJ
aa:verlengd .	HJ2j
aa:voor de	cFKA
aa:vor ablauf	iL?;
aa:votre assureur	KLDa
aa:wenn er	>MBf
aa:werden .	7JJk
aa:wird .	b8HL
aa:with {x}	EMJa
aa:written notice	SF?X
aa:y se	=Jk<
aa:you cancel	FNFa
aa:zu begleichen	LiK7
aa:zum {x}	_K[:
aa:{x} .	G4}/
aa:{x} ;	BIh9
aa:{x} and	CIe;
aa:{x} e	OJf;
aa:{x} notice	:K8q
aa:{x} prima	>L;i
aa:{x} vor	@NAh
aa:¤ #	4GLa
aa:à l'avance	a=@F
aa:à partir	HQ=X
b0:#	G18q
b0::	jaH2
b0:a	)a?a
b0:about	>BAk
b0:after	?Q6a
b0:al	JECf
b0:alle	9=4s
b0:almeno	]?;M
b0:als	(8;{
b0:altri	0U+f
b0:and	?DAj
b0:another	AI1o
b0:aprè	A==n
b0:auf	EIk5
b0:avez	CN7^
b0:binnen	/c.R
b0:bis	AHLc
b0:bitte	>aKS
b0:by	;I?m
b0:cada	<?0u
b0:con	_0#T
b0:conservé	EEEe
b0:d	GP5a
b0:da	;X4^
b0:dan	?V3Y
b0:das	aMMA
b0:depui	C<5r
b0:di	3HfJ
b0:dopo	@6?w
b0:dura	>@g>
b0:durante	=?8s
b0:durée	<>r.
b0:duurt	BDc?
b0:en	1"-~
b0:entro	3a/W
b0:every	BG9o
b0:for	C;YV
b0:further	7c7M
b0:für	-9_Q
b0:garanti	LGGa
b0:garantie	LK>d
b0:hasta	GHHa
b0:have	>D@j
b0:höchsten	?EBk
b0:in	2M+n
b0:innert	Ce?@
b0:is	=1S]
b0:jeweil	.GNd
b0:jusqu'à	?FLc
b0:kündigungsfrist	jD86
b0:last	=C5s
b0:laufzeit	5<YL
b0:least	^?@M
b0:les	9a:P
b0:los	8P1^
b0:me	qLJ/
b0:met	>=Cf
b0:mindesten	FACd
b0:minsten	T>8X
b0:mit	X:.T
b0:na	D;WT
b0:nach	H:Fg
b0:net	Bk2:
b0:nicht	hLI7
b0:noch	A?7p
b0:nog	/e,L
b0:of	2NcF
b0:ogni	=F/v
b0:on	4GFo
b0:ons	aKb/
b0:opzegtermijn	Q;>U
b0:otro	3C8u
b0:over	HH:i
b0:pendant	=9Ck
b0:per	"+Y^
b0:por	%9Wa
b0:pour	":_Z
b0:primero	HBAf
b0:sous	<R<[
b0:term	?5v+
b0:than	J@<c
b0:tiene	CABj
b0:to	B;>q
b0:tot	J:>f
b0:trascorsi	F9Al
b0:u	[55U
b0:uiterlijk	aC?F
b0:um	,CAr
b0:uns	aIID
b0:upon	OH@Z
b0:vale	>=aE
b0:van	S9[K
b0:voor	/=XS
b0:weer	=E8m
b0:weitere	=HCi
b0:wij	BKIa
b0:wir	*90~
b0:with	CJIa
b0:within	;W;X
b0:you	R9cB
b0:{x}	O7aC
b0:à	1n1;
b1:#	X58a
b1:%	J>/r
b1::	0;Go
b1:;	MCJa
b1:aan	Y4<e
b1:abonnement	FKm3
b1:account	WF:]
b1:agreement	EHh9
b1:al	]F=P
b1:and	=HJd
b1:at	a<3W
b1:bedrag	MhK8
b1:conclu	DKf;
b1:contrario	hML7
b1:dan	BG;k
b1:dans	:Z>Q
b1:de	KH:a
b1:den	BFGf
b1:despué	HCEd
b1:di	bB?H
b1:duración	DGi7
b1:durata	<Ay%
b1:durée	?L?h
b1:délai	?a=K
b1:en	MX<N
b1:es	?Bj=
b1:est	cB5B
b1:extend	:J@l
b1:for	/D-|
b1:frist	ZL3N
b1:für	;COa
b1:garantía	IKCa
b1:give	P;@Y
b1:heeft	?U:W
b1:in	G00h
b1:innerhalb	8O?Z
b1:is	JAaF
b1:ist	=UIR
b1:it	>VEV
b1:je	>@[R
b1:jeweil	7HS[
b1:kündigungsfrist	AFIc
b1:la	=:YT
b1:le	eaS2
b1:les	:MIb
b1:less	fLL;
b1:lo	hGI9
b1:los	@e9B
b1:länger	:CFh
b1:moin	5=7s
b1:momento	<KJd
b1:more	FHFd
b1:más	>?:r
b1:nous	U@BP
b1:of	>L?g
b1:om	BS:[
b1:op	QIg7
b1:opzeggen	_C@E
b1:opzegtermijn	CJDa
b1:party	aMMA
b1:payable	InE2
b1:per	G9=i
b1:più	A92t
b1:plazo	.El<
b1:plus	K58f
b1:por	<IYT
b1:preaviso	hEF9
b1:preavviso	WD:S
b1:préavi	Z>6P
b1:périod	=IOa
b1:que	[=6U
b1:reconduit	DLAd
b1:renew	6I9w
b1:repart	BK9l
b1:report	D?Le
b1:rinnova	BN?d
b1:se	B5;l
b1:sich	5I9s
b1:sie	a7BG
b1:sont	D?Ak
b1:telken	CK>e
b1:ten	T@EV
b1:term	=g[0
b1:termijn	b@TC
b1:termine	4O:^
b1:the	M>0g
b1:u	Hh0C
b1:um	8J>k
b1:up	>7T^
b1:vale	@DNV
b1:verlengd	:L^L
b1:verlängerung	CLIa
b1:wieder	<FDj
b1:wij	BFJc
b1:wir	[66U
b1:wird	L7YZ
b1:writ	I@Me
b1:ya	=H?h
b1:you	L8K^
b1:{x}	N:j9
b1:¤	FN1b
b1:à	ZB=R
b2:#	5^"f
b2:%	F[a9
b2::	?"Mk
b2:;	0CWh
b2:and	3RSV
b2:are	GU8Y
b2:au	OX9N
b2:be	;PBa
b2:cliente	KKFa
b2:da	A>@m
b2:danach	CMHa
b2:dat	E?Ch
b2:del	[>]A
b2:di	YK4Q
b2:die	B2Md
b2:door	<K?h
b2:du	<<Ck
b2:e	Bc6J
b2:een	^6HO
b2:eine	RW]>
b2:either	aMMA
b2:el	L@F^
b2:en	8f.R
b2:er	A=XV
b2:es	IGCb
b2:est	63eM
b2:for	6<-~
b2:in	834~
b2:is	9PMW
b2:ist	Lea5
b2:it	LD;f
b2:je	Te9@
b2:krijgt	=<Gh
b2:kunt	HDMb
b2:le	+MW_
b2:moment	@ML]
b2:more	JDIa
b2:no	FD:a
b2:non	EV5[
b2:notice	lJ>6
b2:of	^7QS
b2:on	>F:p
b2:op	8G2q
b2:per	cEW9
b2:period	BMAd
b2:please	WfJ7
b2:por	O>-b
b2:que	d>;E
b2:renew	>NGf
b2:se	.QWR
b2:sera	@CAg
b2:si	.7W]
b2:sich	8K?l
b2:sie	IE9c
b2:te	KS>U
b2:tell	DJNa
b2:term	?9Ng
b2:the	bAQ>
b2:to	3V5_
b2:u	OKaC
b2:una	[2aE
b2:unles	hLN9
b2:uns	hBH>
b2:va	MK7]
b2:vanno	H?Ig
b2:vengono	GBBg
b2:verlängert	=LAj
b2:von	D>Kh
b2:voor	ZD[@
b2:vous	:d/J
b2:wij	@?Ig
b2:wordt	JKk4
b2:y	?Y8S
b2:you	O0aY
b2:your	]0AT
b2:{x}	MK-h
b2:¤	BW5_
b2:à	B,N]
b2:è	29Aq
b:#	9VaH
b:%	5SKR
b:;	;OFb
b:a	V^L@
b:aan	PP8Y
b:aangegaan	HLi7
b:ab	3Z;Z
b:ablauf	;JJh
b:abo	Y@UH
b:about	M6:i
b:account	WU6O
b:afbetalingsplan	BGDg
b:after	3R?a
b:again	J9Bn
b:agreement	FCj=
b:al	9>(y
b:algemene	G=aO
b:alla	588|
b:alle	N<.m
b:almeno	Z?:P
b:alor	>4dD
b:als	X/4]
b:altri	=U+c
b:am	=DUT
b:ander	UF@S
b:annuo	JI5k
b:année	]WJ?
b:another	>I1q
b:ante	447{
b:antelación	gA3?
b:any	TG@W
b:apply	9JHi
b:aprè	:G6g
b:are	-Q,n
b:arrendamiento	FKcA
b:as	bIBE
b:ascensor	JE?e
b:así	4G:r
b:at	f//O
b:au	VK@R
b:auch	OhW4
b:auf	,IbQ
b:aus	;YYG
b:automatico	_H<M
b:automatisch	OK:a
b:automáticamente	NK6f
b:aux	HC4l
b:avant	0B;r
b:avanti	aG=S
b:avez	9IaL
b:avis	j4:<
b:avisa	@LMa
b:aviso	a:@F
b:avviene	=Y<U
b:avviso	7JFk
b:back	7=?u
b:bailleur	=JDg
b:baja	X93O
b:bank	EFCe
b:be	4JOa
b:been	=C/x
b:before	?LJa
b:bei	Q01g
b:betaal	NfN:
b:betal	LdL>
b:betrag	DiJ:
b:beträgt	@Df@
b:bewaar	AE8n
b:bezwaar	M8Mi
b:bill	=aFH
b:binnen	/b.T
b:bis	?=;q
b:bitte	JV;S
b:bleibt	?F;k
b:blijft	;>6r
b:blijven	B?;o
b:bond	G<Ha
b:brauchen	dB@?
b:brief	i@B<
b:c	?JFg
b:cada	:>@n
b:can	8>UZ
b:carencia	DD4m
b:carri	EMCd
b:carry	@NKd
b:carta	eIC@
b:carte	>5@r
b:cas	<9Dp
b:caso	a69W
b:ce	VB9Y
b:certificat	GI>g
b:change	=JHh
b:chaque	WU4Q
b:charg	D8Bn
b:chi	gS,@
b:ci	Ua+H
b:claim	HFHd
b:client	WS7S
b:cliente	A@4j
b:cobertura	@>8r
b:come	9=Va
b:como	7;ZX
b:complaint	JAJe
b:compte	T?DY
b:comptez	F?Aj
b:comunica	mJ?7
b:con	j;M?
b:conclu	BJh9
b:condition	YXQ?
b:condizioni	WVZ?
b:congé	fB7A
b:conservé	DDCd
b:continu	^J;H
b:contrario	oJK1
b:contrat	E=_L
b:contrato	5:ZZ
b:contratto	3@bQ
b:courrier	MG@W
b:cuando	<IHf
b:cuenta	=<@l
b:d	EL5c
b:da	PL0_
b:daarna	DU,^
b:dal	;;Va
b:dan	NF8_
b:danach	/8R_
b:dann	IY4T
b:dans	BV5W
b:dat	bT+G
b:daten	D>Hg
b:de	6RQX
b:debe	fXA7
b:del	O/V[
b:della	D?>k
b:delle	gCU8
b:dem	Y7ZK
b:demande	WE<Q
b:demeure	CcG@
b:dentro	5U3X
b:denuncia	E2>r
b:deposit	H=Hd
b:deposito	HG?d
b:depui	M94q
b:der	3<Oh
b:derzeit	BFAe
b:des	95=r
b:descuento	Dc9K
b:desistir	GLCa
b:despué	6@<q
b:deuda	K@?f
b:deux	T8:h
b:deve	[6GV
b:deze	B@XU
b:dice	_G8O
b:die	A>Ta
b:disdetta	i7H?
b:disdetto	aNEG
b:dispone	Fm>4
b:dit	@G?c
b:doce	MHe:
b:doen	EE;e
b:doet	kDA7
b:doit	a4Ed
b:donné	gA<D
b:door	5B5u
b:dopo	4/W_
b:dos	J>?k
b:droit	>AcJ
b:dura	9:bF
b:duración	;@s0
b:durante	<?3v
b:durata	/9q5
b:durch	=:Im
b:durée	48r5
b:duurt	;Aj:
b:défaut	PdH=
b:déjà	EDGe
b:délai	ZU*P
b:día	9DFl
b:een	a?<S
b:eerste	M>[J
b:ein	7^7W
b:eine	JhV9
b:einer	Z?BO
b:einhaltung	gGK9
b:elke	?=:t
b:elle	^=JJ
b:en	GW0]
b:end	DJ>h
b:ends	OJ=[
b:ensuite	UA.b
b:entenderá	@MEe
b:entro	3^.U
b:equipo	F9S_
b:er	R:Fa
b:es	Z=a<
b:escrito	aH?B
b:ese	?G>k
b:essere	=@Fh
b:est	J.WX
b:esta	G2Sc
b:et	SK:W
b:etwa	=IEi
b:euro	7ONT
b:every	?F8q
b:extend	SH=X
b:factura	8WHP
b:fall	q596
b:fare	@SDW
b:faut	gD:<
b:fermo	FG?i
b:fin	]H@H
b:fino	7=8q
b:for	@;Rb
b:frai	>aIQ
b:free	8IEk
b:frist	ZL1N
b:from	aB;H
b:further	L_2M
b:für	G>QX
b:gaat	@DOZ
b:garanti	J<Aj
b:garantie	H@7q
b:garantía	GA:m
b:geef	=@Ih
b:gegen	G8Jl
b:geht	eG>B
b:get	<EFj
b:gilt	Q7]F
b:give	Z7<Q
b:giving	=LLe
b:go	LKCa
b:graag	R<=X
b:grati	JJHa
b:ha	2=]S
b:haben	:5Jg
b:hace	7.:|
b:had	^8=L
b:has	]:@U
b:hasta	3C?v
b:hat	W>a>
b:have	Y64a
b:hebben	7B^L
b:heeft	GaX=
b:hiermit	Bh[2
b:hire	;HbG
b:huur	7KPa
b:huurder	H>@h
b:höchsten	>EBl
b:i	FF?b
b:ihnen	.Z7a
b:ihr	];_?
b:ihre	<H6j
b:ik	]?XD
b:im	;a=I
b:inachtnem	dI;A
b:initial	CHf=
b:innerhalb	5[>O
b:innert	Ce?@
b:internet	CaX9
b:into	X>GU
b:invitiamo	NhK8
b:is	4NO[
b:isn't	QaG@
b:ist	*^aG
b:it's	_;4L
b:jederzeit	6FAm
b:jusqu'au	QA3a
b:jusqu'à	?FLc
b:kan	N>8_
b:kann	V>EQ
b:keep	YEa;
b:klachten	J/Fs
b:kommen	aaK:
b:komt	BE>e
b:krijgt	/c6U
b:kunt	=>Dq
b:kwijtscheld	M=Je
b:können	O2?a
b:kündigung	HE5a
b:kündigungsfrist	b?6F
b:l'abbonamento	;AaK
b:laat	Y:@Q
b:landlord	@VKW
b:las	HH(i
b:last	8<]O
b:laufzeit	I5f?
b:law	?@[R
b:le	QN;X
b:least	a>=K
b:leest	7Gp0
b:lei	9?6u
b:les	0S2f
b:less	i@I?
b:lettre	ZH?K
b:like	LEaD
b:livraison	H4Mm
b:lo	W@*W
b:long	bMBE
b:look	JL:g
b:loopt	:CWU
b:looptijd	DHn2
b:los	1X"a
b:läuft	1E_N
b:maand	AMJc
b:maar	lH]-
b:mail	j52E
b:mancanza	a^C>
b:massimo	B@Ai
b:may	7ADr
b:me	s//7
b:mediante	fLK;
b:meet	=GAj
b:mehr	]?VD
b:meld	FA?f
b:melden	D?Hg
b:member	aIHE
b:meno	aKF@
b:merci	VcF;
b:met	P8DV
b:mezzo	lLE5
b:mindesten	FACd
b:minimum	6>_J
b:minsten	T>8X
b:mismo	P>XM
b:mit	TN(W
b:moet	XX?K
b:moin	W62Z
b:moment	1GHm
b:momento	/HFp
b:month	<KHi
b:more	FABh
b:muss	^;>L
b:must	aO:H
b:más	I44n
b:máximo	@BAg
b:médical	FI?g
b:mínimo	Q@]C
b:nach	%S5h
b:nada	T;DY
b:ne	W7OS
b:need	^C@H
b:net	Bk2:
b:neue	?GCi
b:new	2<aS
b:next	PF<[
b:nicht	jFAB
b:niet	_P1K
b:no	f%BO
b:noch	U<KV
b:nog	/])V
b:noleggio	?F^I
b:non	TT?M
b:nos	^T;H
b:nosotro	=FO^
b:not	^Z:B
b:notice	m<9<
b:notificación	aKJB
b:nouveau	9G:n
b:nouvell	ILAd
b:nuevo	E<@l
b:nur	M9bG
b:obra	C=8l
b:oder	]W>B
b:of	T<^G
b:off	;/]^
b:oggetto	DEn2
b:ogni	;D/x
b:ohne	3Z.c
b:oltre	?XBU
b:om	>G4d
b:once	@7Bp
b:ons	[8YC
b:onze	D5VV
b:ook	9<9t
b:op	B>Fe
b:opnieuw	AH;l
b:oponerse	kML4
b:opzegg	ZK?O
b:opzeggen	l@;;
b:opzegtermijn	H98a
b:otro	a@4O
b:ou	KM7a
b:our	;TKX
b:out	DB@d
b:over	484|
b:overeenkomst	8HgB
b:pagamento	Be?@
b:pago	CaAD
b:paid	GcBC
b:paiement	>RAS
b:par	hO1C
b:para	l@)G
b:part	X@;Q
b:parte	:<[X
b:parti	bKHA
b:partir	>>>n
b:party	]XL@
b:parviendra	D@Ig
b:pas	U6PR
b:pasado	H@Je
b:passé	Dd:K
b:pay	JBGb
b:payable	HsD,
b:pec	lC:=
b:pendant	<6>p
b:per	[8KQ
b:periode	SH8a
b:periodo	/BO]
b:permanencia	:Ck:
b:período	ALHb
b:petit	OH7e
b:peut	19C~
b:piano	DA=g
b:plan	HD?c
b:plazo	QLn2
b:please	ClFC
b:plus	R3IZ
b:podrá	8=Ep
b:poi	D@RY
b:policy	>BaM
b:por	P8YN
b:possible	;HAk
b:possono	@DKa
b:pour	D@VV
b:preaviso	cCBA
b:preavviso	LB5a
b:presente	@R;a
b:prezzo	=FN]
b:prima	A?N_
b:primero	HBAf
b:prorroga	TH6Y
b:prorrogado	FMCb
b:préavi	p6%@
b:prévenir	4FDm
b:prórroga	eFHC
b:próximo	Ye==
b:pued	8B@n
b:puede	C9@l
b:può	;6:p
b:qualsiasi	;JIf
b:quando	4JBk
b:que	a7NN
b:queda	2;^N
b:qui	a:V>
b:raccomandata	g[E5
b:rate	Y<2]
b:reach	[]K=
b:rechnung	=eE@
b:recibo	AZ<S
b:recommandé	vHG)
b:recommandée	hIC7
b:reconduction	OB<]
b:reconduit	]H5S
b:recour	H?Id
b:remain	?K?l
b:rendez	>@Ih
b:renew	[H6X
b:renewal	7GHl
b:renouvelé	SL9Z
b:renovado	[L>O
b:rent	>Q=d
b:rental	AIIc
b:renueva	aI8P
b:repart	PJ5d
b:report	C>Kg
b:resta	BF=l
b:reste	H@Df
b:return	J7El
b:ricorso	I7Bn
b:rien	B;:m
b:rinnova	QK:[
b:rinnovato	:MEh
b:rinnovo	UE7Y
b:rinuncia	gKF:
b:roll	TH-c
b:règlement	OaZ7
b:réception	fIJ;
b:réclamation	I>Eg
b:résiliation	jKC7
b:s	]@9P
b:sagt	dLJ<
b:salvo	tED.
b:same	gLE;
b:sans	6N>e
b:sarà	I7Di
b:sauf	m@>:
b:scadenza	QG<[
b:schriftelijk	o5C<
b:se	JBBa
b:seit	FA@i
b:selbst	=KVS
b:sera	B60r
b:serve	aMG@
b:service	EECg
b:servicio	a9AN
b:setzt	SL?X
b:shall	>JEg
b:should	E;Hl
b:si	b<AO
b:sich	Q93h
b:sie	_P&N
b:sigue	aH3L
b:sin	>:Bk
b:sind	/KQ_
b:siniestro	E99l
b:so	a:>J
b:sofern	aLHA
b:sola	E>Ej
b:solito	JCFb
b:solo	fB@@
b:son	a4;J
b:sono	:Sb@
b:sont	2Z8U
b:sous	;Q<]
b:souscrit	JMaA
b:spese	>XCU
b:stand	G=@h
b:stillschweigend	HLCa
b:stilzwijgend	VH.a
b:stoppen	cEX8
b:su	I6Ma
b:sua	?FOW
b:subject	DA7j
b:successive	<K8n
b:suo	CC8m
b:sur	M5?a
b:suspension	CICd
b:take	>,Nv
b:tard	Z?BN
b:tegenbericht	[J?P
b:telken	]A(Y
b:tell	P7G_
b:ten	PP?U
b:tenzij	m@C:
b:term	%Mo8
b:termijn	c?QD
b:terminat	cMM=
b:termine	S[0J
b:terug	M5Lk
b:than	K<;e
b:thank	MMAa
b:that	-YFa
b:the	U@LP
b:then	TE/a
b:they	9B?o
b:this	D;Eg
b:ti	@E<j
b:tiene	44:t
b:time	J^=N
b:toch	N<Ad
b:tot	H:7j
b:tous	L@Dg
b:tout	34>w
b:toute	^9?L
b:trascorsi	D4Ap
b:tu	aAg5
b:tutto	<8R_
b:tácitamente	AK7n
b:término	HIc@
b:uiterlijk	[C<O
b:um	VH;[
b:un	_T?D
b:una	]#KR
b:und	YK.W
b:under	=GL_
b:une	[6UM
b:unles	|Q@&
b:unpaid	I]=J
b:uns	p3:=
b:unter	gFK:
b:until	RH?X
b:up	^PV@
b:upon	MG>]
b:us	[=4U
b:usted	PY6L
b:uw	17Jg
b:va	ZC-[
b:vale	0*[P
b:vanaf	AG=i
b:vanno	C=>o
b:vanzelf	DCbB
b:vast	?EaC
b:vencimiento	=h<A
b:vengono	GBBg
b:verhuurder	4HDl
b:verlengd	[GV@
b:verlängert	VG9[
b:verlängerung	1HDr
b:vertrag	@@YU
b:vez	B9Dp
b:via	B?XP
b:vigencia	RBg8
b:vigente	=F:m
b:vincolo	>DZL
b:volta	=G8q
b:vom	:<Jh
b:von	HV@S
b:voor	G7WS
b:voortgezet	OK8a
b:vos	;7Jk
b:votre	_%g7
b:vuole	mD<4
b:wait	II:j
b:was	@:SV
b:we	Y0+^
b:we'll	5^PL
b:weer	NA1k
b:weitere	=HCi
b:wel	aHFC
b:wenn	fTA;
b:wer	O=:Z
b:werden	DECd
b:which	6FTZ
b:who	TG>X
b:wie	JO2^
b:wieder	G@:f
b:wil	]X?A
b:will	=H7k
b:wir	:]?[
b:wird	SYR@
b:wish	cLJ>
b:with	7>Pg
b:within	:Y<X
b:worden	>B<m
b:writ	u?G0
b:written	jJI7
b:wurde	6EbH
b:ya	GF;g
b:year	cDAD
b:you	J@ZS
b:you're	?EbD
b:your	G=jC
b:zahlung	?^HI
b:zeggen	HC;a
b:zij	:K=k
b:zijn	Vd?@
b:zit	BE=k
b:zonder	ND;_
b:zu	86;s
b:zum	a=;I
b:{x}	V;D^
b:¤	;]DR
b:à	ac1F
b:ça	R]S?
b:è	@EO^
b:écrit	Y<ER
b:été	??aI
b:être	G6Em
bb:# #	@:YR
bb:# %	;SMO
bb:# and	@>YP
bb:# de	FAe?
bb:# der	J8YZ
bb:# die	BJg:
bb:# if	MeK<
bb:# per	GZ?S
bb:# {x}	J9:n
bb:# ¤	:c@I
bb:. #	9STR
bb:: #	F7aN
bb:: {x}	2<1{
bb:a further	1a2U
bb:a los	='<~
bb:a mezzo	lLE5
bb:a été	AFbF
bb:after that	:KLh
bb:al {x}	?J9j
bb:and renew	UJ>W
bb:and you	=KIh
bb:art .	N7PX
bb:at least	a>=K
bb:automática por	BMEb
bb:automáticamente por	EL6l
bb:avec un	>^ZC
bb:avis de	d:=B
bb:aviso de	?BFg
bb:bail est	YNY>
bb:be return	L@Lc
bb:bedrag binnen	MhK8
bb:bei uns	fCF?
bb:bij de	L9Hi
bb:bis {x}	VF7Z
bb:by giving	=LLe
bb:cas de	@DGf
bb:caso di	DDCb
bb:con preavviso	BH;e
bb:con raccomandata	]_L8
bb:con una	jCa.
bb:conclu pour	CKg:
bb:condition de	]^C;
bb:congé donné	dKC>
bb:contract ends	DMDd
bb:contrario con	hML7
bb:contratto si	IL9d
bb:dans les	=[=R
bb:de eerste	A?[K
bb:de factuur	M6Kk
bb:de la	9JcE
bb:de los	AU?R
bb:de moin	AF?f
bb:de nous	XbG8
bb:de overeenkomst	=KdD
bb:de régler	McM;
bb:de votre	JLCb
bb:de {x}	<DMc
bb:del {x}	FI8k
bb:dentro de	:W6T
bb:despué de	CBBh
bb:donné par	eKF<
bb:duración de	GKh7
bb:durata :	AEj5
bb:durata di	AFo2
bb:délai de	ZT/K
bb:een termijn	jB=C
bb:einhaltung einer	cLL=
bb:el plazo	?X5U
bb:el servicio	a9ES
bb:el {x}	34Ta
bb:en cas	FCGe
bb:en demeure	JaKA
bb:en el	EH>b
bb:en la	PB@U
bb:en los	=gC?
bb:en un	<8=o
bb:en wordt	QM=[
bb:ends on	ALCf
bb:er nicht	e@IF
bb:er verlängert	DMEa
bb:es de	=DVU
bb:es por	HLg:
bb:est de	^B5H
bb:euro #	HK7_
bb:extend by	<JAj
bb:for a	8DaJ
bb:for another	FK5i
bb:for successive	=L;l
bb:for the	3@?u
bb:for up	KHDd
bb:for {x}	bJEB
bb:frist von	[P:I
bb:from you	iHI8
bb:garantía de	LJ@c
bb:give you	,9Az
bb:ha durata	GLd=
bb:haben sie	D;Ek
bb:if you	:/^^
bb:il contratto	;D^N
bb:il {x}	F<d@
bb:in caso	EDCa
bb:in writ	n?H8
bb:inachtnem van	dI;A
bb:innerhalb von	9W>R
bb:is extend	<JBj
bb:it is	?UBY
bb:it will	EMGb
bb:it's been	DF;i
bb:jederzeit mit	-GBt
bb:jeweil um	RL>[
bb:jusqu'au {x}	RC5Z
bb:krijgt u	C7Fo
bb:kunt u	ACHj
bb:können sie	EDKc
bb:la cobertura	CEBi
bb:la prórroga	mLK3
bb:laat het	Z<HO
bb:las obra	EB9i
bb:las part	fNI:
bb:laufzeit bis	^G9Q
bb:le bail	;LS]
bb:le délai	SI9V
bb:le préavi	gI>;
bb:le {x}	Y3_D
bb:less than	iKJ8
bb:lettre recommandée	fJC9
bb:lo contrario	eNN:
bb:los primero	HBAf
bb:länger als	:CFh
bb:mehr als	;CIk
bb:membership runs	HNGa
bb:merci de	VdH9
bb:met inachtnem	dI;A
bb:moin de	7?;o
bb:momento con	?JKa
bb:more than	CACk
bb:must be	?6Gs
bb:must give	DJHa
bb:más de	>>:r
bb:nicht mehr	cK[7
bb:nicht mit	mMK2
bb:not less	hKJ9
bb:o pec	hIK7
bb:of your	8KNc
bb:ohne kündigung	>KBg
bb:om de	BD:e
bb:on the	JM<e
bb:on {x}	3DXV
bb:op de	TD1c
bb:op met	RI?T
bb:op {x}	=9Oc
bb:paid within	MgN8
bb:par lettre	dLI9
bb:par périod	=IOa
bb:par écrit	_=GK
bb:party give	aMMA
bb:payable within	LjI6
bb:per altri	5?.w
bb:per {x}	KJ<a
bb:period of	2OUT
bb:periodo de	BI6n
bb:più di	A92t
bb:plazo de	CL*c
bb:please pay	LdL=
bb:plus de	@5:s
bb:por otro	FG>c
bb:preavviso di	UE<T
bb:prorroga por	PJ<[
bb:préavi d	?LJd
bb:préavi est	YH=L
bb:può essere	CBHh
bb:périod de	>KO[
bb:que no	aC@P
bb:raccomandata o	dKK;
bb:reconduit pour	NL@a
bb:rendez vous	FFJa
bb:renew for	LH5g
bb:renew unles	gLM9
bb:renovado por	@NDe
bb:repart pour	BK9l
bb:rinnova di	OM@Z
bb:runs until	@MDh
bb:salvo disdetta	aON?
bb:se ha	<E6p
bb:se non	Q>BZ
bb:se prorroga	PH6]
bb:se renueva	UJ9W
bb:sera reconduit	EMEa
bb:setzt sich	BL@g
bb:si rinnova	KL:a
bb:sich um	LI8b
bb:sie können	X=KQ
bb:sont conservé	HGHa
bb:stilzwijgend verlengd	7L;m
bb:successive period	@L>h
bb:suspension possible	DLFa
bb:telken met	PG:a
bb:tell us	C7Jk
bb:term :	DjI6
bb:term of	ABl7
bb:termijn van	eA6I
bb:termine di	NP5V
bb:the contract	ENJa
bb:the last	@C8q
bb:the renewal	8LJi
bb:to be	9TCY
bb:to us	aELE
bb:to you	;T>Y
bb:tous les	L@Dg
bb:tout moment	:JJd
bb:tácitamente por	AK7n
bb:um jeweil	=J?g
bb:um {x}	dMK:
bb:un plazo	MT5U
bb:una antelación	oHA1
bb:una vez	EDEg
bb:und ist	;^IO
bb:und verlängert	@MDd
bb:unles either	aMMA
bb:unles you	nLL2
bb:unpaid for	MKCb
bb:unter einhaltung	gGK9
bb:until {x}	SK?W
bb:up to	?W<U
bb:van de	?6+t
bb:van een	aLI?
bb:verlengd met	5MaK
bb:verlängert sich	JI8f
bb:verlängerung um	AKHc
bb:vous parviendra	D@Ig
bb:we may	CJMa
bb:we need	rJK.
bb:wenn er	[?JO
bb:wieder für	<FDj
bb:wordt stilzwijgend	JL:a
bb:writ within	C>Mj
bb:y a	AE6m
bb:y se	M@=^
bb:you give	cLM>
bb:you have	L=7m
bb:you may	@NMb
bb:your account	PP;U
bb:zahlbar innert	MdK;
bb:{x} ;	CE:e
bb:{x} and	AFIc
bb:{x} con	A<j;
bb:{x} danach	AL?h
bb:{x} de	2IHp
bb:{x} e	MG.g
bb:{x} en	?C.v
bb:{x} et	ZF/[
bb:{x} kündigungsfrist	aK>G
bb:{x} pour	Bab9
bb:{x} salvo	jMK6
bb:{x} und	UJ;X
bb:{x} unles	rKJ.
bb:{x} y	3B9t
bb:à la	C;Eg
bb:è di	HHd>
f:!	b<VC
f:#	=ORT
f:%	@CGa
f:?	2=Za
f:a	=hPD
f:aan	Oa4Q
f:ab	?TRU
f:abbuchung	?Ad@
f:aber	X:@Q
f:ablauf	4<_N
f:abonnement	986o
f:account	5>]P
f:agreement	dF@D
f:ahí	>[aB
f:al	;aSI
f:all	]^F>
f:alleen	X@?R
f:almeno	DHBd
f:also	9@Kb
f:altri	UC?]
f:am	b:BM
f:an	O8,j
f:anche	>3)}
f:anno	FBGb
f:annual	8O>d
f:annuelle	aFQ<
f:année	R?NS
f:another	?BdB
f:ante	9NSU
f:anticipación	F=R[
f:any	=a:S
f:app	f:<I
f:are	=NN[
f:arrêter	ABe>
f:as	5Uj8
f:assuranc	IaHB
f:assureur	AB?i
f:at	@T]G
f:atentamente	=C4o
f:auch	U8N]
f:aussi	BAHd
f:avant	Q6aG
f:avec	:@Le
f:avez	5>ZS
f:año	AH;l
f:b	[K8Q
f:back	OF<_
f:baja	Q@TP
f:balance	U@?[
f:bank	LR>W
f:be	BaIL
f:before	;>UU
f:beginnt	AB>h
f:bei	K_:M
f:bescheid	;E6n
f:betaalt	ChU8
f:betal	8;?s
f:betalen	Y>DS
f:bien	I>9b
f:bij	J4#x
f:binnen	U>VM
f:bis	HT7]
f:bitte	BU+a
f:bleibt	ZV6M
f:blijft	LV:W
f:bonne	O@9]
f:brief	@LOX
f:buon	GF:h
f:by	=67w
f:c'est	CVb<
f:cada	W2ZN
f:call	e:?@
f:cambia	@Gh:
f:can	7bMH
f:canone	UA:a
f:card	F-Lu
f:casa	a?5K
f:ce	SbT;
f:cette	>HQ[
f:chang	YG@Q
f:change	BLEe
f:charg	A@YV
f:chat	i@D<
f:chi	1<Hh
f:chiuso	DIFd
f:ci	D55t
f:claim	G=<i
f:client	>Z:W
f:cliente	P6P[
f:clos	NG=a
f:cláusula	K;Ed
f:code	Z_C>
f:come	=<XX
f:compagnia	SU>S
f:comunidad	HB=i
f:con	>VRO
f:conforme	CC?k
f:consommation	KJDa
f:consumer	?HZN
f:continue	TF@X
f:contract	?DYM
f:contrato	=BJb
f:contratto	<N^M
f:copie	T=Ca
f:cordiali	;;[T
f:così	N[X@
f:cour	aQ?J
f:cover	HaDC
f:cualquier	PD@W
f:cuenta	:T3_
f:cuota	V<B^
f:cure	[I8^
f:customer	Ka?R
f:d	4HK^
f:d'hiver	7BHn
f:daarna	X[d2
f:dag	>R8f
f:dalla	Z[]9
f:dalle	U@=Z
f:dann	LT7U
f:dans	;YaA
f:dass	@IDg
f:date	IG<c
f:debit	PkL;
f:del	=9T^
f:della	/9bN
f:den	YH/V
f:derecho	H<Fg
f:des	>ZGT
f:despué	Ea^=
f:deuda	PfE8
f:deux	@ETa
f:deze	,HLi
f:diciembre	R7La
f:die	N_2P
f:direct	PkL;
f:diritto	@S8c
f:disdetta	C@bE
f:do	:]d8
f:don't	_5QD
f:donné	]<UM
f:dopo	]T4J
f:dos	]<a<
f:dossier	a<Na
f:drop	@W@[
f:due	DgIR
f:durante	;G[U
f:durch	;X=R
f:durée	M5L_
f:dès	>ARc
f:défaut	WmI/
f:délai	FU=T
f:día	R6bC
f:e	IoL;
f:een	QV:P
f:ein	Tb5C
f:einde	8JJc
f:eine	<S:a
f:einen	OJ>_
f:elle	?HYR
f:ende	G8cG
f:ensuite	CWg5
f:er	R<iB
f:es	a[?E
f:escrita	FFBb
f:escrito	B=i>
f:ese	D[d6
f:essere	?AGk
f:est	_WM>
f:esta	a_S4
f:está	?s<0
f:et	VaIA
f:eur	1mZ5
f:euro	JaU@
f:even	?Z7R
f:expir	KJaA
f:factuur	8=Z[
f:faire	B?Ib
f:fee	?UAW
f:fees	:XRW
f:fermé	RB=a
f:fianza	IC>a
f:fin	Q6YK
f:finish	Q>5f
f:fino	a=MM
f:firma	O<TU
f:first	<AaM
f:fixed	LW7Y
f:foto	E>Ig
f:frai	0]5Z
f:free	EC?e
f:freundliche	[M@J
f:freundlichen	AFGf
f:frist	VQa@
f:from	H8[N
f:gaat	eTT:
f:garantie	Xa<E
f:geen	Z//n
f:gegen	LZ:N
f:geht	Ba8O
f:gekündigt	=8WW
f:geld	>@8l
f:geldig	RG7a
f:genügt	aGa9
f:gesloten	F??o
f:gilt	^N[=
f:gli	EW>[
f:grati	8S0^
f:groet	c7>D
f:grüßen	AFGf
f:h	3QFd
f:ha	;/Ap
f:haben	7/Xa
f:hai	=BbF
f:has	IE.m
f:hasta	9PYY
f:have	H3UW
f:hay	U?IV
f:hebben	@J:a
f:heeft	[R2W
f:het	"UaY
f:hoeft	a>NG
f:huurder	;KW^
f:if	A]5X
f:ihnen	C4Ff
f:ihr	a67P
f:ihre	QDaE
f:il	KGi=
f:importo	G8Eb
f:instalment	E]Z?
f:insurance	JAAb
f:invoice	L/Ds
f:it	=Tj=
f:iva	F:5n
f:jahr	Vd?=
f:je	YaFA
f:jeweil	TDa?
f:junta	C<YR
f:jusqu'au	f/QB
f:kan	A>He
f:kann	?2=t
f:kantoor	G>Al
f:karte	KC7e
f:keep	<NUR
f:keer	:@Ak
f:keine	7@Y^
f:klachten	<<Ua
f:know	=ZYG
f:kosten	FVaA
f:kostet	8FFe
f:krijgt	:F7k
f:kunt	>=YU
f:kündigen	=AOe
f:kündigung	d@K@
f:kündigungsfrist	4Df>
f:l	<[<S
f:l'avance	I[_;
f:la	Ga>R
f:laatste	5Ch=
f:las	5UMZ
f:last	U<6a
f:late	HJ?f
f:le	?NVP
f:leave	>GYO
f:lei	><bG
f:les	2X7^
f:lettre	PLa@
f:ley	>V3c
f:lieu	D?Eb
f:lo	Ja>K
f:loopt	8ah6
f:lot	MV?S
f:ltd	ACId
f:m	N3P]
f:ma	aT5U
f:maar	DD<j
f:mail	^9PE
f:manutenzione	^>:Q
f:may	YQ@N
f:me	c>CF
f:melden	;^IK
f:merci	=L1i
f:met	?^UH
f:mijn	PBBa
f:mindestlaufzeit	@Je>
f:mit	5PYS
f:moet	DU=Z
f:moin	FDaJ
f:mois	V?PT
f:moment	U8KW
f:monitor	aIBD
f:multa	Na<D
f:must	K^^;
f:más	V]W:
f:même	[=TM
f:n'avez	DLaD
f:nach	DK>_
f:nada	R<YH
f:name	;PD_
f:ne	Lka,
f:need	A=;q
f:nel	DA8m
f:noch	A[8O
f:nodig	IH?d
f:nog	f=Z8
f:non	:YQM
f:nos	R@ZH
f:nosotro	RWV@
f:noth	I7Nc
f:nous	IGcE
f:nouveau	7>ZT
f:novedad	IF?g
f:nuevo	GG@d
f:number	:IRT
f:nuovo	F=;g
f:o	0_DU
f:oder	?da7
f:of	K1P]
f:oficina	=BWT
f:ogni	GEEb
f:om	aY>;
f:on	LSe:
f:one	^=e6
f:ons	X<Ca
f:onze	ZX6H
f:ook	Xa.K
f:op	6EZU
f:open	>6YT
f:opzeggen	Y>b>
f:opzegtermijn	RLi6
f:or	ZW9I
f:ore	@IHb
f:otherwise	UK^@
f:otra	B3aS
f:otro	W8VL
f:ou	BY-]
f:our	EA7i
f:out	U@[G
f:ouvré	U[S@
f:over	6MPY
f:owner	7PJ_
f:p	G0ZL
f:paga	A[6R
f:pagamento	a[<B
f:pago	=T7^
f:paid	I-:z
f:para	NH6_
f:park	@N<a
f:part	X0TP
f:partir	82Oe
f:pas	JaX:
f:pass	E<Aa
f:passé	NQ9V
f:pay	<;Le
f:payment	_G>L
f:pec	Dag5
f:per	2@Ta
f:period	>=aO
f:periodo	8:k:
f:período	LKc>
f:peut	8IJe
f:più	)d<O
f:place	@];N
f:plan	>APa
f:plazo	J]7Q
f:please	?EaM
f:poi	A_:M
f:polizza	@R:Z
f:por	F9VW
f:possible	DA=h
f:pouvez	IBGb
f:precio	9>An
f:presente	.ZOP
f:prezzo	P<D[
f:prij	;G]J
f:prima	6MFb
f:prix	]E]<
f:prorroga	C=_J
f:prueba	Q@8d
f:próxima	]>>N
f:puede	<6Ob
f:put	<FAk
f:può	TI>Y
f:qr	8d8I
f:quand	?A@l
f:quando	UD_>
f:que	EGj>
f:queda	GY9U
f:quedamo	cLL>
f:qui	7?Ii
f:rata	>6Eh
f:recesso	I@Dc
f:rechnung	PK>a
f:reclami	?HQ[
f:reconduit	SCc;
f:refundable	@ESY
f:remain	S^U=
f:remise	Q>EY
f:renew	>A;i
f:renewal	^S?H
f:rental	EBAj
f:reply	<DRU
f:resta	>?=p
f:reste	JBaC
f:revisión	X=FO
f:ricevimento	6IU]
f:ricorso	Ega4
f:rien	>KbE
f:rinnovo	bHf.
f:rispondiamo	@LVT
f:roll	GGi7
f:rule	aAS=
f:résiliation	V:^F
f:s	SF8a
f:saludo	BJGc
f:saluti	Z3TI
f:same	KEn1
f:sans	JT.Z
f:scadenza	9:RT
f:schriftelijk	7=^Q
f:sconto	8?8s
f:se	4hJK
f:seguro	H<1p
f:sein	<;<q
f:senza	@Y@V
f:service	WdV8
f:servicio	YaW:
f:si	3IUY
f:sich	BOaF
f:sie	(OFd
f:sigue	a@FQ
f:sin	DC6m
f:sind	ZPd6
f:sinistro	MK:d
f:so	92Bm
f:son	AFbE
f:sono	]W=B
f:sont	d9II
f:sous	=CVY
f:spese	FsE-
f:spätesten	:NPT
f:staat	RW9P
f:stilzwijgend	MCa@
f:stop	<[BR
f:sua	D:Cl
f:sul	DD6n
f:suo	L>=l
f:sus	Y>9N
f:t	>BXR
f:tacite	aMY9
f:tacitement	TJa:
f:take	LT?S
f:tard	7HZP
f:tarjeta	HCbE
f:te	XK:X
f:team	HI=a
f:tell	GFe?
f:tempo	=@Ai
f:ten	C<SW
f:tenzij	AIcA
f:term	JAaE
f:terme	F<SR
f:termine	<aRF
f:tevoren	:FK_
f:textform	=C]U
f:than	=aEQ
f:thank	MH=]
f:the	Jb[<
f:then	=Yd:
f:there	AC9q
f:thing	IFIa
f:ti	3W0a
f:tiene	J4Hb
f:tient	I?Gg
f:time	5PVQ
f:to	=GP[
f:tot	U@FU
f:toute	@P<a
f:tutti	>EIb
f:u	TM=X
f:uhr	a35a
f:uit	SeE;
f:uiterlijk	0@Qc
f:um	ZFj6
f:una	E<XU
f:und	4Q0k
f:une	C2Gj
f:unit	DA:n
f:unles	JIi7
f:unpaid	JeE<
f:uns	W>PP
f:up	CPaD
f:us	E?gC
f:uur	B]=J
f:va	ZU>K
f:vanaf	;O8m
f:vanno	8FPa
f:vencimiento	K8ZO
f:verlengd	9DPb
f:vertrag	SaT;
f:vez	I8Ci
f:vi	KS@Z
f:via	4<.{
f:viene	6F>p
f:vol	B>P]
f:volta	LeI<
f:vom	C_@O
f:von	@M^G
f:voor	PDfC
f:voorwaarden	>:M^
f:vorher	>aID
f:vos	SYd1
f:votre	]3:[
f:vous	:O[O
f:vriendelijke	AEGc
f:we've	aEh4
f:weer	WV?L
f:weiter	[F_<
f:wenn	?EWT
f:werden	P8MZ
f:weten	@:WS
f:which	?WVK
f:who	DT;^
f:wie	Ya:P
f:wieder	fFC<
f:wij	jOA>
f:will	<cGT
f:wir	@PLX
f:wird	H>Ga
f:with	PP)_
f:within	D8Mc
f:worden	EF6e
f:wordt	5VQ[
f:would	GN:a
f:wurde	D;Hl
f:y	8ag4
f:ya	9<Kl
f:year	@EbC
f:you	9KeG
f:you're	dJZ8
f:ze	B>aK
f:zelf	<??l
f:zijn	K7RV
f:zit	aGc9
f:zugang	X;GZ
f:{x}	OEaG
f:ça	MUa@
f:été	DG@a
f:être	>AFh
f:über	<UIV
ff:! !	^=EN
ff:# #	8LUS
ff:# %	@CGa
ff:# .	<aKN
ff:# a	@G]K
ff:# du	KaIC
ff:# eur	0fZ;
ff:# euro	DaLG
ff:# h	4Q6h
ff:# uhr	a?6S
ff:# y	@If>
ff:# {x}	GB8m
ff:% p	;7XM
ff:: .	4H8m
ff:: il	d9:K
ff:: le	D6Qg
ff:: {x}	RFr,
ff:; in	G?WY
ff:; la	OF?_
ff:a #	4YHS
ff:a .	;4XN
ff:a la	EY@Q
ff:a las	6d8H
ff:a los	:;dD
ff:a partir	C<UV
ff:a su	QW7Q
ff:a {x}	@>8p
ff:ab {x}	9@ZU
ff:after {x}	>AO^
ff:al {x}	V0LY
ff:alle #	[=.a
ff:am {x}	a@@S
ff:an .	BR?[
ff:ante del	G8Va
ff:any time	>XHT
ff:at any	9WGY
ff:au plus	??@j
ff:au {x}	2U9a
ff:avant le	C>O^
ff:before {x}	KK@d
ff:bent u	[Y<H
ff:betalen .	H@Gc
ff:bis #	GC7m
ff:bonne année	FEFb
ff:cada {x}	a=IO
ff:can be	DIId
ff:chiuso il	EKHa
ff:con la	S;YR
ff:con {x}	=/X^
ff:contratto si	LU^?
ff:cordiali saluti	<FaP
ff:dal ricevimento	6IU]
ff:dalle #	U@=Z
ff:dan bent	_aL7
ff:dans les	Bc@G
ff:date .	I/Es
ff:date :	?lJH
ff:days .	=KWU
ff:de antelación	BFDa
ff:de anticipación	F=R[
ff:de dag	?TC]
ff:de la	R7OY
ff:de las	T6ZM
ff:de los	eB=G
ff:de una	QF=a
ff:de usted	a_H9
ff:de votre	aF]:
ff:de {x}	B2>o
ff:del contrato	H7Ak
ff:del {x}	1ECj
ff:des assuranc	IaHB
ff:di {x}	K:VR
ff:direct debit	PkL;
ff:doet u	aWX<
ff:du code	LaJA
ff:du {x}	2X6a
ff:durante {x}	;G[U
ff:e il	Ub?J
ff:e le	JC>a
ff:el {x}	dL3Q
ff:en cour	a/@Q
ff:en la	S58f
ff:en {x}	KU4V
ff:ende der	7=aL
ff:ese día	IDe<
ff:finish on	SH;]
ff:fino al	a=MM
ff:for a	@XNM
ff:for you	JHaC
ff:frai de	FcFB
ff:freundlichen grüßen	AFGf
ff:h .	ICIa
ff:have to	=BOa
ff:if the	UD8a
ff:if we	T@VL
ff:if you	CS+d
ff:il #	e@6V
ff:il canone	SA:]
ff:il contratto	DWc9
ff:il se	IGl4
ff:il {x}	C:aQ
ff:in de	c84^
ff:in der	9[SL
ff:in the	PT?P
ff:in your	>IN_
ff:in {x}	X0MV
ff:is op	?_@G
ff:je in	aLT?
ff:jeweil {x}	YJb9
ff:jusqu'au {x}	j0JA
ff:klachten over	>BYU
ff:krijgt u	AO>_
ff:kunt u	D?YU
ff:l'avance .	J[]=
ff:la baja	PECa
ff:la compagnia	SU>S
ff:la consommation	KJDa
ff:la junta	E>[M
ff:la polizza	@R:Z
ff:la résiliation	P:YO
ff:las #	<V9W
ff:las part	F8UW
ff:last {x}	GEEd
ff:le contrat	DU;a
ff:le service	KaZ<
ff:le {x}	G-Ma
ff:les {x}	AcND
ff:lieu le	FB=h
ff:los {x}	N]_8
ff:m .	?<WX
ff:melden .	BbW>
ff:met een	T?<_
ff:met vriendelijke	AEGc
ff:met {x}	@Ug:
ff:mit der	>BCj
ff:mit freundlichen	AFGf
ff:must be	V]X<
ff:nach der	>9Eo
ff:nada .	I?NX
ff:nicht mehr	DI@h
ff:niet ?	FL7i
ff:niet op	@4Bm
ff:non deve	K7Kb
ff:not for	KIbA
ff:nous vous	4@Li
ff:of {x}	DHDe
ff:on a	=A?o
ff:on the	=f@C
ff:on {x}	MLaD
ff:op {x}	;#jH
ff:opzeggen kan	@HN[
ff:par lettre	IGaA
ff:par tacite	XM[?
ff:para que	BDBh
ff:pas de	=];T
ff:per il	Yb;=
ff:plus tard	<NAc
ff:por escrito	C=eA
ff:por otro	GLaA
ff:pour {x}	^5WG
ff:prima .	?=Ka
ff:può essere	AHKd
ff:que no	C@>m
ff:que vous	HEf=
ff:reconduit tacitement	[LY?
ff:roll on	HIe;
ff:salvo que	Iaa8
ff:se la	F<Bi
ff:se non	<[RL
ff:se prorroga	C=_J
ff:se termine	B<TQ
ff:seguro de	L?=d
ff:si la	FC>h
ff:si no	Ca;P
ff:sie nicht	JO6_
ff:sie sich	CIGb
ff:sie uns	@>?n
ff:sous {x}	>ER^
ff:tacite reconduction	XM[?
ff:tell us	LKd=
ff:termina el	a>HG
ff:termine le	B<TQ
ff:than {x}	D_?J
ff:thank you	NH>a
ff:that you	HI>g
ff:the agreement	CJGb
ff:the box	LA@g
ff:the last	?EEj
ff:there is	JJFa
ff:to pay	AHKd
ff:to the	K<VO
ff:to {x}	W>?V
ff:to ¤	LH9i
ff:tot {x}	c02I
ff:tout moment	EBCc
ff:u het	A>L_
ff:uiterlijk {x}	8BFf
ff:until {x}	^E<L
ff:up to	7T8]
ff:us {x}	@LYM
ff:van tevoren	?JAf
ff:van ¤	VKb=
ff:verlängert sich	CXc:
ff:vom {x}	7=Av
ff:voor de	J9Id
ff:vous avez	6A3r
ff:vous n'avez	DLaD
ff:vous pouvez	IBGb
ff:vriendelijke groet	AEGc
ff:we have	[E=W
ff:we may	UV?L
ff:we will	JjH<
ff:wij u	RH@Z
ff:wir {x}	@>Ak
ff:wird der	DBGa
ff:wird die	MU?S
ff:with the	;J@l
ff:within #	9GR^
ff:y el	@<:k
ff:y la	IgP6
ff:you .	AHaE
ff:you may	U<MU
ff:you pay	GA<k
ff:you tell	LKd=
ff:zum {x}	IHGb
ff:{x} #	3T=a
ff:{x} .	V>HY
ff:{x} :	M^Y@
ff:{x} ;	^T-M
ff:{x} a	A;aP
ff:{x} al	=9;u
ff:{x} auf	<@Bk
ff:{x} avant	B@eA
ff:{x} bis	>X=S
ff:{x} dalla	[a]7
ff:{x} de	0DKd
ff:{x} di	Q@ZM
ff:{x} e	;=ZU
ff:{x} en	4PBh
ff:{x} et	D]a8
ff:{x} in	UQ9V
ff:{x} na	<Y<[
ff:{x} nach	Z8Ja
ff:{x} no	F]>I
ff:{x} of	Q:Ba
ff:{x} opzegtermijn	KMi7
ff:{x} ouvré	U[S@
ff:{x} per	<@Pa
ff:{x} pour	H>aK
ff:{x} prima	;?Gf
ff:{x} si	S>PS
ff:{x} van	>G8m
ff:{x} voor	<CfE
ff:{x} vor	;9Na
ff:{x} vorher	>bLB
ff:{x} y	1//~
ff:{x} zum	HYZ=
ff:{x} à	56_Y
ff:¤ .	DO9a
ff:à #	8:=r
ff:à défaut	[nK*
ff:à l'avance	I[_;
ff:à tout	EBCc
form:false false false	#IVi
form:false false true	&8Xn
form:false ours	,DTn
form:false theirs	CDDc
form:false true false	_I3P
form:false true true	C>Nb
form:true false false	J14i
form:true false true	~83"
form:true ours	~2):
form:true theirs	UI0X
form:true true false	W9"a
form:true true true	~E4.
ka:after	;XJT
ka:amount	2i,I
ka:apply	70Sa
ka:before	c9AT
ka:bill	>n:>
ka:by	=]g;
ka:can	1O8g
ka:closed	R5_E
ka:cut	OZ7L
ka:dated	OaS=
ka:day	?aFJ
ka:debit	ZZ4J
ka:deliver	'a6V
ka:discount	K'Ay
ka:dunning	5aSQ
ka:ends	t6k"
ka:free	LD3e
ka:from	6a<Q
ka:goeson	:3~1
ka:guarantee	GP/g
ka:if	=AcP
ka:instalment	D1aO
ka:insurance	Z3<^
ka:itself	4Du9
ka:leave	<QaP
ka:money	-HMc
ka:month	"-N~
ka:new	?.4u
ka:not	=PTX
ka:owed	=_2U
ka:paid	7'Ti
ka:pay	;~(6
ka:period	m>b*
ka:permit	eGY6
ka:please	a5;L
ka:premium	=.;v
ka:price	1N<h
ka:received	6^QH
ka:refund	J/2s
ka:renew	K<|1
ka:rent	DH@b
ka:send	LM5_
ka:starts	4YcA
ka:subscri	Z?1a
ka:thanks	UC@]
ka:trial	8>_L
ka:valid	FCdC
ka:visit	?R5a
ka:want	Y<SF
ka:we	PV?R
ka:within	[:RN
ka:year	S=aA
kaa:after bill	JpK0
kaa:after ends	I3Jo
kaa:after goeson	HKi7
kaa:after tell	EaDC
kaa:after year	GHLa
kaa:after you	B=XR
kaa:already ends	fBHB
kaa:already not	^;@L
kaa:before already	mLK4
kaa:before cancel	hNM8
kaa:before ends	sE@6
kaa:before if	dH;A
kaa:before new	3HZa
kaa:before not	C;@c
kaa:before period	aLG@
kaa:before price	>LLa
kaa:before renew	jJ=G
kaa:before tell	aAGC
kaa:before year	XC@N
kaa:before you	R6EX
kaa:by notice	<LXU
kaa:by you	:hW9
kaa:can cancel	?IUU
kaa:can not	<GDi
kaa:can you	HCCg
kaa:cancel by	DNFb
kaa:cancel goeson	mNK4
kaa:cancel not	DELa
kaa:cancel notice	?J_I
kaa:cancel tell	:JSa
kaa:contract if	J@8c
kaa:dated bill	FpB0
kaa:dated ends	bKH@
kaa:debit you	@FCh
kaa:ends by	5LTe
kaa:ends contract	aGW<
kaa:ends not	Z?NN
kaa:ends period	fMD:
kaa:ends rent	dLG>
kaa:ends tell	UI;Q
kaa:ends year	aK]7
kaa:ends you	a/FT
kaa:from received	Ba@J
kaa:from we	5D8s
kaa:goeson you	A@Ge
kaa:if goeson	7KaY
kaa:if lateby	UKa=
kaa:if not	A>]P
kaa:if renew	K?w1
kaa:if tell	<EUX
kaa:if we	RX?L
kaa:if you	O8ZO
kaa:itself renew	ICl5
kaa:lateby before	8FFh
kaa:lateby cancel	SF@T
kaa:lateby tell	=LYN
kaa:money year	DF?f
kaa:not before	)HQf
kaa:not by	U>TN
kaa:not cancel	6>aN
kaa:not goeson	?Ko3
kaa:not if	<GNd
kaa:not paid	?DEh
kaa:not pay	<_:K
kaa:not refund	RH>X
kaa:not renew	4HXe
kaa:not tell	1EdH
kaa:not you	a^G9
kaa:notice tell	:CW^
kaa:notice you	bJGA
kaa:pay rent	=]LM
kaa:pay you	<VER
kaa:period if	ZLa=
kaa:price money	=ABk
kaa:renew contract	@LEb
kaa:renew itself	?Gl>
kaa:renew year	ZLk.
kaa:rent before	:L?k
kaa:tell cancel	_KU@
kaa:tell not	NC;a
kaa:tell notice	LE=_
kaa:tell pay	;PF_
kaa:tell we	8L9i
kaa:tell you	5ZZH
kaa:unless cancel	-HNi
kaa:unless tell	<JLb
kaa:want you	0E[U
kaa:we by	IeL>
kaa:we contract	SE@^
kaa:we tell	5GPc
kaa:within you	eCV9
kaa:year ends	ZK]<
kaa:you already	9DYX
kaa:you before	5EQa
kaa:you bill	;aIG
kaa:you can	8TG[
kaa:you cancel	:9cK
kaa:you debit	XO5R
kaa:you deliver	LaMB
kaa:you ends	_.a:
kaa:you form	@[VC
kaa:you from	:K>a
kaa:you if	<<Lh
kaa:you insurance	^=8Z
kaa:you not	R6WM
kaa:you pay	Je?B
kaa:you premium	VA<[
kaa:you received	E?Pa
kaa:you renew	9KXW
kaa:you tell	=E:g
kaa:you we	Z<CQ
kb:after	1U7i
kb:already	L5;i
kb:amount	-d?J
kb:apply	;BKf
kb:before	B<Ma
kb:bill	I~%+
kb:by	GN8a
kb:can	;16~
kb:cancel	z>%@
kb:closed	@MRV
kb:contract	D=|6
kb:cut	>B2n
kb:dated	@PeA
kb:day	O0.i
kb:debit	?WOL
kb:deliver	P'1w
kb:discount	=m,A
kb:dunning	TC;Z
kb:form	U(k<
kb:free	+5Jo
kb:from	CS<]
kb:goeson	Y78a
kb:guarantee	;/*~
kb:if	bH?L
kb:instalment	IF'l
kb:insurance	H,cK
kb:itself	YD1]
kb:leave	U(EV
kb:month	MR.X
kb:must	f2:S
kb:not	lL9C
kb:notice	f-"Q
kb:offer	8-aL
kb:owed	<a)U
kb:paid	:c;J
kb:pay	2~0"
kb:permit	O1[N
kb:please	Oo2B
kb:premium	=bBL
kb:price	"GJt
kb:received	JX9W
kb:refund	FL4a
kb:renew	eE"_
kb:rent	d+c;
kb:send	L5Bf
kb:starts	/0eO
kb:subscri	I?aL
kb:tell	u45H
kb:thanks	O=,m
kb:trial	87k;
kb:unless	}S.)
kb:valid	54kE
kb:visit	>UTO
kb:want	s@>6
kb:we	^C?U
kb:week	G<aS
kb:within	5i6U
kb:year	gMI@
kbb:after by	?INe
kbb:after ends	BIGe
kbb:after goeson	=JFg
kbb:after lateby	/T8j
kbb:after renew	>ZE]
kbb:after we	KEIa
kbb:after you	0UST
kbb:already renew	aN@M
kbb:already you	N:Ca
kbb:amount money	@aVA
kbb:amount pay	@XHR
kbb:amount within	DiE9
kbb:apply tell	fGJE
kbb:apply you	;W[L
kbb:before ends	"F4~
kbb:before not	_I=F
kbb:before period	QI8[
kbb:before you	&>Nn
kbb:bill if	ET@Q
kbb:bill pay	KpJ/
kbb:bill tell	Z<KP
kbb:bill within	<WBS
kbb:bill you	=Z=P
kbb:by already	ND<[
kbb:by not	NV@T
kbb:by notice	hK==
kbb:by renew	UJ?W
kbb:by we	8;UY
kbb:by you	J86h
kbb:can by	JDId
kbb:can cut	F?Eg
kbb:can from	?MMb
kbb:can not	<@Hh
kbb:can tell	T<FR
kbb:can we	>DDi
kbb:can within	F/Fu
kbb:can you	T06c
kbb:cancel can	dKH?
kbb:cancel contract	6I7q
kbb:cancel lateby	]H?I
kbb:cancel must	fEH=
kbb:cancel notice	GD:a
kbb:cancel renew	?LBf
kbb:cancel tell	nZE+
kbb:cancel you	aU>H
kbb:contract by	Z>9S
kbb:contract goeson	@IRY
kbb:contract if	Z>BT
kbb:contract renew	BN3j
kbb:contract you	?8=m
kbb:cut can	CKDc
kbb:dated you	:7VW
kbb:debit money	FRa@
kbb:debit we	HEAh
kbb:deliver within	V:IX
kbb:ends contract	R@5a
kbb:ends if	[I9O
kbb:ends renew	CMCe
kbb:ends tell	TZ@H
kbb:ends we	DAKb
kbb:ends you	E/XY
kbb:from contract	BL<h
kbb:from ends	NI?[
kbb:from you	bM4D
kbb:goeson before	VI6a
kbb:goeson by	TG=W
kbb:goeson if	jKZ0
kbb:goeson period	^K>J
kbb:goeson you	bF<D
kbb:if bill	8R<^
kbb:if by	@]?K
kbb:if cancel	;BAh
kbb:if contract	PW^?
kbb:if goeson	bHNA
kbb:if lateby	aKGD
kbb:if not	kRH6
kbb:if renew	rE/B
kbb:if rent	WI[?
kbb:if tell	?;W^
kbb:if want	KA=[
kbb:if we	Pa=I
kbb:if you	c6:U
kbb:insurance you	>IcI
kbb:itself if	bON>
kbb:itself period	cK8M
kbb:itself renew	[V1K
kbb:itself unless	bOM<
kbb:lateby before	3LCj
kbb:lateby you	U5YJ
kbb:leave you	JI?]
kbb:money rent	W;J]
kbb:money send	N>Lc
kbb:money within	KqI.
kbb:money you	8IdE
kbb:month you	;I@i
kbb:must by	>=Fn
kbb:must tell	m:>?
kbb:must we	Y@;U
kbb:new rent	8G;q
kbb:new we	JD>]
kbb:new you	@J<l
kbb:not before	/D>x
kbb:not can	P8=a
kbb:not cancel	k<<F
kbb:not if	P4_E
kbb:not lateby	c;=K
kbb:not new	BKAh
kbb:not paid	EaIC
kbb:not pay	8oD6
kbb:not received	@O@a
kbb:not refund	D>Mf
kbb:not send	;<Km
kbb:not tell	WA5S
kbb:not want	iBB=
kbb:not we	cVB=
kbb:not within	6OEZ
kbb:notice rent	aOM?
kbb:owed if	<aJN
kbb:owed you	HP>W
kbb:paid within	MgN8
kbb:pay bill	GbAA
kbb:pay by	Ce;>
kbb:pay can	GEKd
kbb:pay lateby	?ODY
kbb:pay owed	@SIR
kbb:pay we	>ZGM
kbb:pay within	B{?,
kbb:pay you	9q87
kbb:period if	cH=C
kbb:period not	eNL<
kbb:period unless	eJI<
kbb:permit ends	RJb:
kbb:please pay	LlK4
kbb:please you	]]E<
kbb:price you	<U6h
kbb:received you	:h=B
kbb:renew before	VK:V
kbb:renew by	VI@T
kbb:renew can	%KL{
kbb:renew cancel	bMLA
kbb:renew if	pI>6
kbb:renew itself	XD'a
kbb:renew not	fDF>
kbb:renew period	aH<T
kbb:renew tell	jG?9
kbb:renew unless	zD>)
kbb:renew visit	aMMA
kbb:rent before	P[j1
kbb:rent by	WF?Q
kbb:rent if	]L5M
kbb:rent money	bHGA
kbb:send we	Q>9a
kbb:send within	:.Gz
kbb:send you	=7Dp
kbb:subscri ends	RL@V
kbb:subscri not	cIIB
kbb:tell before	aG8L
kbb:tell by	6EZS
kbb:tell cancel	@X6]
kbb:tell we	S=0_
kbb:tell within	@A>c
kbb:thanks you	MMAa
kbb:unless cancel	hWC1
kbb:unless tell	fJI<
kbb:unless you	qC?1
kbb:visit you	8>Gm
kbb:want goeson	9IEk
kbb:want not	aEED
kbb:want we	oH;2
kbb:want you	[V1F
kbb:we after	BABm
kbb:we amount	@=Dj
kbb:we before	:FSV
kbb:we by	HR?U
kbb:we can	:AIp
kbb:we debit	8T^H
kbb:we from	XK?O
kbb:we goeson	6H<n
kbb:we if	GCJe
kbb:we must	kAD9
kbb:we new	GaX@
kbb:we not	R=Aa
kbb:we pay	DaFD
kbb:we please	cPC=
kbb:we send	NV?O
kbb:we tell	iF@?
kbb:we within	/=>o
kbb:we you	5h6U
kbb:within lateby	;R>V
kbb:within you	W;XH
kbb:year goeson	dLH>
kbb:year if	eL?B
kbb:year tell	gHD;
kbb:year we	N:;a
kbb:year you	@<5o
kbb:you after	P74k
kbb:you already	HB@b
kbb:you amount	JeJ<
kbb:you apply	E;T^
kbb:you before	I8eD
kbb:you bill	?h?A
kbb:you by	GB=j
kbb:you can	;19w
kbb:you cancel	hK2@
kbb:you contract	>Do=
kbb:you cut	<:?r
kbb:you dated	Pa5H
kbb:you debit	<7aR
kbb:you discount	@<6o
kbb:you ends	F2-n
kbb:you form	>Es-
kbb:you from	O;>a
kbb:you goeson	V?MR
kbb:you guarantee	@>N_
kbb:you if	4XNT
kbb:you instalment	@V>V
kbb:you insurance	W@TJ
kbb:you itself	;?ZU
kbb:you leave	b:CF
kbb:you money	@AGa
kbb:you must	N]4L
kbb:you new	O=+c
kbb:you not	^;9T
kbb:you offer	C>M[
kbb:you owed	JQ4a
kbb:you pay	<KD^
kbb:you period	E<[R
kbb:you permit	:BRa
kbb:you please	JW?Q
kbb:you premium	?Z?N
kbb:you received	@?Q_
kbb:you refund	S<E^
kbb:you renew	V:*X
kbb:you rent	/?Nj
kbb:you send	W7CU
kbb:you starts	@DId
kbb:you subscri	D<aS
kbb:you tell	E,Eg
kbb:you trial	@@^H
kbb:you valid	FKaC
kbb:you visit	<TQO
kbb:you want	q=S-
kbb:you we	V;bB
kbb:you within	6D4j
kbb:you year	^GW?
kf:after	YYQ>
kf:already	>[RM
kf:amount	?@9n
kf:apply	XXT@
kf:before	;I]R
kf:bill	B*Vg
kf:by	O;F_
kf:can	JH@_
kf:cancel	L:YQ
kf:closed	="Lj
kf:cut	LeP=
kf:day	24Wa
kf:debit	U.Q^
kf:deliver	[4PO
kf:discount	60:y
kf:dunning	JlE;
kf:ends	L;r5
kf:from	-OSa
kf:goeson	XUo*
kf:guarantee	YZ)M
kf:if	.aLT
kf:insurance	7X;a
kf:itself	a5p+
kf:lateby	<[a?
kf:leave	7LkB
kf:month	7HQ^
kf:must	QaQ@
kf:new	V2KW
kf:notice	L3l>
kf:offer	M1+u
kf:owed	Bh<E
kf:paid	D/Lp
kf:pay	>aOG
kf:period	9Ds8
kf:premium	Za1H
kf:price	BGaO
kf:received	2DW^
kf:renew	O=k=
kf:rent	M?j@
kf:subscri	0MEb
kf:tell	Iaa9
kf:trial	=IcB
kf:unless	aNk*
kf:valid	NF.f
kf:visit	X-,o
kf:week	AGAh
kk: {D} 	N?SQ
kk: {D} after	JC?h
kk: {D} already	@:0t
kk: {D} by	A@SS
kk: {D} from you	CN?a
kk: {D} guarantee	JE?e
kk: {D} not	FB7l
kk: {D} we	@D:k
kk: {D} you	6,dE
kk:after you {D} 	Ha;N
kk:after {D} 	F>8n
kk:already {D} 	JDEf
kk:bill {D} 	_33N
kk:by renew {D} you cancel	FNFa
kk:by {D} 	B"9~
kk:can within {D} 	JAJd
kk:can you {D} 	=E?o
kk:can {D} 	CHEe
kk:contract renew {D} 	<J5s
kk:contract {D} 	FFcA
kk:ends {D} 	@gb1
kk:goeson before {D} 	IL;e
kk:guarantee {D} 	A@,s
kk:if not {D} 	8JAk
kk:if renew {D} 	TJ5W
kk:if renew {D} if not	>M<i
kk:if you {D} 	Z>^=
kk:if {D} 	S/;e
kk:insurance {D} 	B<aD
kk:lateby {D} 	.TaE
kk:must within {D} 	J8Lj
kk:new {D} 	CC<h
kk:not cancel {D} before	iNJ4
kk:not {D} 	-69v
kk:notice {D} 	k44<
kk:owed within {D} bill dated	LcL>
kk:pay within {D} 	F~C"
kk:pay within {D} after bill	NkL4
kk:pay {D} 	?v40
kk:renew itself {D} 	9D9n
kk:renew {D} 	=G8j
kk:renew {D} if not	@MBd
kk:rent {D} 	5EVU
kk:tell within {D} 	7&@~
kk:tell {D} 	3B=t
kk:we after {D} 	HEHe
kk:we by {D} 	H@Ig
kk:we tell {D} 	qF@3
kk:we within {D} 	?/Gw
kk:we within {D} bill dated	J9Nh
kk:we you {D} 	<:;u
kk:we {D} 	1;VX
kk:within {D} 	BB?e
kk:you contract {D} 	GJg9
kk:you goeson {D} 	JIaB
kk:you guarantee {D} 	LJ>e
kk:you lateby {D} 	S?<U
kk:you not {D} 	7G?l
kk:you owed {D} 	DB=j
kk:you subscri {D} 	FJg:
kk:you {D} 	cKGD
kk:you {D} you	B=5s
km:	F?Gf
km:after	6Z@V
km:after bill	JpK0
km:after ends	I3Jo
km:after you	B=ZR
km:before	t7-F
km:before already	nLL3
km:before cancel	hNM8
km:before ends	~F;"
km:before ends cancel	aMJ?
km:before ends you	eMK;
km:before if	eH=?
km:before not	GC?]
km:before period	bMK=
km:before tell	fB8?
km:before you	X77S
km:before you dated	?EJd
km:before you ends	mHE2
km:bill	8H?a
km:by	+Uq2
km:can	<<7t
km:cancel	V37X
km:closed	8<bH
km:cut	B:Ei
km:dated	VpJ,
km:deliver	37>q
km:discount	C-Cv
km:ends	Q=n5
km:from	.e:P
km:from received	IaBC
km:from you	7M4c
km:goeson	&<ZY
km:guarantee	?83y
km:if	7A^T
km:if not	-HWZ
km:if not before	@MCd
km:if not lateby	DMFa
km:if renew	VJp+
km:if renew itself	LMg8
km:instalment	?Cd@
km:insurance	=GQX
km:itself	*7aQ
km:itself renew	<DbF
km:lateby	R:MS
km:leave	10U^
km:money	95aT
km:month	.?<x
km:must	H6Za
km:new	4=3x
km:not	9Z<Y
km:not cancel	AA<l
km:not pay	Bb;D
km:not tell	:JEj
km:not you	Fb@D
km:notice	a:.Q
km:notice before	;IJf
km:notice tell	>ECf
km:notice you	dKI>
km:owed	2S1a
km:pay	0r5:
km:permit	BFaE
km:premium	@A>j
km:price	<A0s
km:price money	CGCh
km:received	B]Y?
km:renew	)<aQ
km:rent	4=Ma
km:send	4D5l
km:starts	AY_>
km:subscri	AGCi
km:tell	kN/B
km:tell we	ABEj
km:tell you	?QXM
km:trial	8>_L
km:unless	3B({
km:unless cancel	3K3t
km:unless cancel before	=M?g
km:unless tell	=JAi
km:visit	DFFd
km:want	eH?>
km:we	G='u
km:we you	<KTT
km:within	6=:t
km:year	,OSV
km:you	@KB_
km:you bill	Df<A
km:you cancel	?>Bp
km:you ends	R>VL
km:you insurance	@?<n
km:you tell	D@Cg
km:you we	O>4_
kn:	K,UZ
kn:after	>K6i
kn:after lateby	0VBa
kn:after you	C[0U
kn:already	E3+u
kn:already you	<>Hk
kn:amount	FHGb
kn:amount within	EuE-
kn:apply	@1Do
kn:before	=3YW
kn:before you	9LZU
kn:bill	RS%R
kn:bill pay within	KnK1
kn:by	/S.j
kn:by already	CJAe
kn:by renew	6K@r
kn:by you	CK@i
kn:can	D62p
kn:can by	JDId
kn:can within	H1Fs
kn:can you	WA:V
kn:can you by	ECLf
kn:can you within	I=Mg
kn:cancel	s71>
kn:cancel lateby	cJD>
kn:cancel must	cEL?
kn:cancel notice	PH@V
kn:cancel tell	iKH8
kn:closed	IFIa
kn:contract	48~"
kn:contract if renew	7L7r
kn:contract renew	5I2z
kn:contract renew itself	CNJa
kn:cut	T>@]
kn:day	A=Dj
kn:debit	0:WZ
kn:deliver	X5=i
kn:discount	Jm@6
kn:ends	<Xb@
kn:ends by renew	@MDh
kn:ends if renew	BLEb
kn:form	L<i;
kn:free	><PX
kn:from	/OL]
kn:from you	hF?;
kn:goeson	';<|
kn:goeson before	BK7k
kn:guarantee	<9"~
kn:if	7I@f
kn:if cancel	;BAh
kn:if goeson	=K5l
kn:if not	KQ<U
kn:if not cancel	^NL@
kn:if not lateby	a?HP
kn:if not within	9BHf
kn:if renew	7F%z
kn:if tell	3GIn
kn:if you	j,Y9
kn:instalment	=84x
kn:insurance	V6b=
kn:itself	&A0~
kn:itself period	EM:j
kn:itself renew	3I@o
kn:lateby	SJ@V
kn:lateby you	B;dB
kn:leave	V<ES
kn:money	?&7z
kn:money within	KoI0
kn:month	DE?i
kn:must	^B5L
kn:must tell	nML2
kn:must we	eJEB
kn:new	Ia@I
kn:not	_:"[
kn:not cancel	lDS5
kn:not lateby	k;@B
kn:not we	eII?
kn:not within	6OEZ
kn:not you	G];J
kn:notice	e*"N
kn:notice rent	aOM?
kn:offer	B<aD
kn:owed	FX)[
kn:paid within	MgN8
kn:pay	5x81
kn:pay amount within	MhL7
kn:pay by	Da<C
kn:pay lateby	?ODY
kn:pay within	Bt?3
kn:period	0GR_
kn:permit	gFEB
kn:please	TU9L
kn:please pay within	LkL5
kn:premium	?2Gj
kn:premium money	NJCa
kn:price	;@WQ
kn:received	.5Kn
kn:refund	]7?]
kn:renew	)C"~
kn:renew by	<JAj
kn:renew if not	dNM;
kn:renew itself	/D3y
kn:renew itself period	EM:j
kn:renew period	9K<n
kn:renew tell	jLL2
kn:renew unless	dNI=
kn:renew visit	aMMA
kn:rent	B3hL
kn:send	K88c
kn:send within	</Gy
kn:starts	6BeF
kn:subscri	B*s7
kn:tell	k0,L
kn:tell not	bGJA
kn:tell we within	5-Gy
kn:tell within	@A>c
kn:tell you	^WZ:
kn:trial	@Aj7
kn:unless	V<>X
kn:unless cancel	hLF8
kn:unless tell	aNN@
kn:valid	*5n;
kn:visit	YI[?
kn:want	f82B
kn:we	T/6c
kn:we after	EBCk
kn:we by	=TBW
kn:we goeson	HJ>a
kn:we please	aHH@
kn:we tell	k?<<
kn:we tell you	6YCV
kn:we within	0@?m
kn:we you	"Y.k
kn:we you lateby	S[8I
kn:within	1f6[
kn:within lateby	<S>V
kn:year	25^P
kn:you after	LGIa
kn:you already	0DCv
kn:you amount within	MfL:
kn:you before	J@i=
kn:you by	=:Fr
kn:you can	AE?k
kn:you contract	M@l5
kn:you form	BGm4
kn:you goeson	>CVQ
kn:you guarantee	GE5o
kn:you if	>ZWH
kn:you lateby	LW1T
kn:you not	W@<V
kn:you owed	@:8r
kn:you period	@B_I
kn:you received	5?Sa
kn:you renew	W?1U
kn:you rent	9GT[
kn:you subscri	BFs.
kn:you tell	G72c
kn:you want	_?:G
kn:you we	R8XL
kn:you we tell	aKFB
kn:you within	;G;d
kp:after	N:Da
kp:already	EIaI
kp:amount	6h<I
kp:apply	'BJo
kp:before	"P;u
kp:bill	F_;Q
kp:can	+7?~
kp:cancel	7A'|
kp:closed	JY>U
kp:confirm	hAX8
kp:contract	b:a;
kp:cut	)BBo
kp:dated	3iIC
kp:day	/5aY
kp:deliver	,FGg
kp:discount	8;Rb
kp:dunning	S+7l
kp:ends	XA:a
kp:form	T3Ca
kp:free	?XaD
kp:from	+EVa
kp:goeson	o6;H
kp:guarantee	>8Rc
kp:if	SI6]
kp:instalment	BX9W
kp:insurance	nP8A
kp:itself	pA'G
kp:lateby	=;?q
kp:leave	T.LS
kp:money	8aNJ
kp:must	A?/t
kp:new	_<:W
kp:not	MV=W
kp:notice	#4<~
kp:offer	;5Va
kp:owed	2t3D
kp:pay	4dDR
kp:period	_NR@
kp:permit	OY;Q
kp:please	FJ3e
kp:price	/IMe
kp:refund	,DEm
kp:renew	T?;]
kp:rent	N<NX
kp:starts	M^c3
kp:subscri	V=TN
kp:tell	5TEa
kp:thanks	1APa
kp:trial	G5n5
kp:unless	BP=a
kp:valid	a1PK
kp:visit	iI(F
kp:want	6K6p
kp:week	JI*o
kp:within	0RH]
last	YQr%
n:%	<QQM
n:.	M_2L
n:;	1QDh
n:a	0^OS
n:aan	WI;[
n:abonnement	@JaI
n:about	>@>n
n:account	VE8a
n:after	=W/Z
n:again	J9Bn
n:agreement	EHh9
n:al	KN4]
n:alle	8<2v
n:almeno	]?;M
n:alor	>4dD
n:als	W78]
n:altri	0U+f
n:an	aFV=
n:and	&[WO
n:annuo	JI5k
n:another	AI1o
n:antelación	hC?<
n:any	AJGf
n:aprè	?7:t
n:are	BM4f
n:at	a;2V
n:au	XR5M
n:auf	?Lh;
n:automatically	@NJd
n:automatisch	GK9f
n:automática	BMEb
n:avisa	@LMa
n:aviso	_;@F
n:back	G?Bj
n:bail	CLbC
n:baja	W?6P
n:be	3O>e
n:bedrag	MhK8
n:been	BE7n
n:bei	DL;e
n:bent	HE=h
n:bezwaar	N@Na
n:bij	A=@o
n:bill	>MG_
n:binnen	/b.T
n:bis	T?6_
n:bitte	AX=X
n:blijft	?B9m
n:blijven	DABj
n:by	U=9[
n:cada	;>@l
n:can	GKDd
n:cancel	aMEC
n:carencia	GE;g
n:cette	MgL8
n:che	;[OK
n:ci	SY<I
n:client	KY=R
n:comptez	F?Aj
n:con	d.IG
n:conclu	BJg9
n:congé	_H?E
n:conservé	DDCd
n:contrario	jML6
n:contrat	:BaH
n:contrato	8DTW
n:contratto	<Bj@
n:d	GP5a
n:da	DP,f
n:daarna	6[4[
n:dan	_M%P
n:danach	3>/z
n:dann	J[;N
n:dans	9X7W
n:dat	RO6U
n:de	>IXS
n:del	Z:h8
n:demande	WE<Q
n:den	<KCh
n:dentro	6V4W
n:deposito	HG?d
n:depui	@94u
n:der	>QVM
n:des	BH>d
n:despué	CA?i
n:deux	W>=a
n:deve	eMM=
n:dice	WI;W
n:disdetta	p995
n:dispone	Fm>4
n:donné	^A?O
n:door	9C6r
n:dopo	>4:x
n:du	>T8Z
n:dura	<:dC
n:duración	?Au+
n:durante	=?8s
n:durata	2:o5
n:durée	,8q7
n:duurt	=Bl6
n:délai	LW6Q
n:een	a2IO
n:eerste	A?[K
n:eine	N^Y>
n:einhaltung	gGK9
n:either	aMMA
n:el	CJ:d
n:elke	C=:q
n:en	+T"o
n:entro	2_.T
n:er	V8KV
n:es	J;eB
n:est	X%XO
n:et	>R6a
n:etwa	=IEi
n:euro	F>R[
n:every	BG8p
n:extend	9I>o
n:factura	9bJD
n:factuur	M:Kg
n:fall	a=AN
n:first	HG?c
n:for	7:Re
n:frist	ZL1N
n:from	gIB;
n:further	1a2U
n:für	H1[P
n:garanti	KEAd
n:garantie	IB9l
n:garantía	HIAd
n:garanzia	HI?g
n:get	=HGg
n:gilt	Y=[@
n:give	K8>a
n:giving	=LLe
n:graag	R>CU
n:ha	9CXS
n:has	aBBO
n:hasta	EGGb
n:have	I<>h
n:heeft	7gY7
n:höchsten	>EBl
n:i	2T,c
n:ihre	BAFf
n:il	]PW>
n:in	9B"}
n:innerhalb	6M>]
n:innert	Ce?@
n:is	:JUW
n:ist	8gQ>
n:it's	_C7I
n:jeweil	%CPg
n:jusqu'à	?FLc
n:kan	@C?l
n:kann	P?GV
n:klachten	L<Kf
n:komt	BE>e
n:krijgt	2E8q
n:kunt	G>Gi
n:können	LALc
n:kündigung	JI@[
n:kündigungsfrist	c?6D
n:laat	D=Ee
n:last	<?2w
n:laufzeit	T7d<
n:least	a>=K
n:les	*Y8a
n:less	iKJ8
n:like	5FaK
n:lo	dS;=
n:loopt	<FaK
n:looptijd	DHn2
n:los	5](V
n:länger	:CFh
n:läuft	/FgC
n:maar	jJ^.
n:mail	a;<H
n:massimo	B@Ai
n:may	6KLi
n:me	k@B9
n:melden	E@He
n:meno	bMJ@
n:met	G7E_
n:mindesten	FACd
n:minimum	<BaF
n:minsten	T>8X
n:mit	U2-[
n:moin	K:4d
n:moment	?LK_
n:momento	5JHj
n:more	CACk
n:muss	cEEA
n:must	K8?e
n:más	645}
n:máximo	@BAg
n:mínimo	XCa=
n:na	B:VV
n:nach	;W:W
n:net	Bk2:
n:nicht	iI<A
n:no	b71K
n:noch	==4r
n:nog	/d*O
n:non	FW3[
n:not	Y]@@
n:notice	i<:?
n:nous	_J:H
n:nuevo	FJEc
n:nur	=?_N
n:o	dFFG
n:of	?<aO
n:ogni	;F0v
n:om	AQ4a
n:on	*=&~
n:once	K@He
n:ons	Y>_;
n:ook	@EAi
n:op	<>Ua
n:opzeggen	hB?<
n:opzegtermijn	H98a
n:otro	+C7{
n:ou	;:@n
n:over	DB1p
n:overeenkomst	=JbE
n:pagamento	EhA8
n:paid	IdBA
n:par	Z+=a
n:para	Q<1f
n:parviendra	D@Ig
n:pas	QC?W
n:pasado	H@Je
n:payable	HsD,
n:pec	oGA4
n:pendant	=9Ck
n:per	Q,TT
n:periodo	<DUR
n:più	:U.d
n:plan	@HGa
n:plazo	9Cm<
n:please	VmI0
n:plus	S47a
n:poi	6ICl
n:por	32Tc
n:pour	;9ZX
n:preaviso	dCC@
n:preavviso	PB8Z
n:primero	HBAf
n:prorroga	JK;a
n:prorrogado	FMCb
n:préavi	s:+6
n:prévenir	4FDm
n:périod	=IOa
n:que	a/5R
n:queda	<EAn
n:raccomandata	fKJ9
n:rate	VB@W
n:reconduction	>ECg
n:reconduit	IK:e
n:renew	>I8r
n:renouvelé	[M<Q
n:renovado	@NDe
n:rent	CJAh
n:renueva	?K9j
n:repart	?J6p
n:report	C>Kg
n:resta	DF=k
n:rinnova	9M;m
n:rinnovo	UJ<Z
n:roll	;K4o
n:régler	HiJ6
n:résiliation	jKC7
n:sagt	dLJ<
n:salvo	gLL9
n:sans	@RLW
n:sauf	bFCF
n:schriftelijk	g6FI
n:se	)FLk
n:seit	FA@i
n:sera	7>5s
n:si	>5Nc
n:sich	1H4z
n:sie	ZE/S
n:sigue	CJ7k
n:sind	<Y1V
n:solito	DCFe
n:somme	LdL=
n:sont	<XAR
n:sous	<Q<a
n:stilzwijgend	7K3t
n:su	5BXY
n:successive	<K8n
n:sur	EKEc
n:take	@:@o
n:te	Pe6B
n:telken	-E,~
n:term	*Ol8
n:termijn	d@RB
n:terminat	cMM=
n:termine	La2K
n:than	M<;d
n:the	U-EX
n:then	TF2a
n:thirty	[US@
n:tiene	;6?o
n:time	;HDi
n:to	FU,a
n:tot	I:;h
n:tous	L@Dg
n:tout	<BBh
n:trascorsi	D4Ap
n:tu	VCg7
n:tácitamente	FM;i
n:uiterlijk	aC?F
n:um	2J;r
n:un	_UI?
n:una	X0VL
n:und	W[2G
n:unles	uIJ+
n:unpaid	JD>h
n:uns	n:B<
n:upon	OH@Z
n:us	[?>S
n:uw	=?Hf
n:va	RI0]
n:vale	47]K
n:vanno	C=>o
n:vast	?EaC
n:vengono	GBBg
n:verlängert	7K<o
n:verlängerung	>IDg
n:vertrag	:BbE
n:vez	B9Dp
n:vincolo	?HPX
n:voor	F8ZN
n:vos	C@Fh
n:votre	16SY
n:we	d48F
n:weer	9C2u
n:weitere	=HCi
n:wel	aHFC
n:wer	cDAD
n:werden	E2Hj
n:which	9IWT
n:wie	<>5q
n:wieder	HB;d
n:wij	?7?l
n:will	:FBk
n:wir	K&9k
n:wird	P-Xa
n:with	:DQc
n:within	:Y<W
n:worden	@D<k
n:wordt	3RbJ
n:writ	l?I:
n:wurde	9FcF
n:ya	9G<l
n:you	P&aU
n:your	Y.b?
n:zijn	X^@D
n:zit	BF=j
n:{x}	D;YU
n:¤	8P"t
n:à	FeBH
n:è	-2Sf
p:!	+1[Z
p:%	+JHb
p:.	HEGe
p::	PS<V
p:;	0C5w
p:?	e"3_
p:a	J6ZW
p:ab	CO@b
p:ablauf	HG7b
p:abonnement	6KaM
p:about	W>_B
p:accident	EG=i
p:account	D@P^
p:advance	E?Di
p:af	O><b
p:afschrijv	K>Md
p:after	D8Id
p:alla	H6>l
p:alle	S;NQ
p:almeno	H=Gf
p:als	=XTJ
p:also	KDEa
p:altro	ZH>M
p:amount	L=aF
p:an	43Kq
p:anche	;Q<c
p:anno	cHB@
p:annual	BHKc
p:année	fZ:>
p:another	eEI?
p:ante	=/<w
p:antelación	<FGl
p:anual	Aa<Q
p:anualidad	:BGk
p:any	2L:i
p:app	[<8X
p:apply	AKFf
p:arrive	O?6c
p:art	R.Ga
p:artikel	M6Sc
p:artículo	J@WR
p:ascensor	WX1X
p:assicurazione	M@9i
p:au	LO1]
p:auch	8>Gl
p:auf	="^a
p:auszug	MTa9
p:auto	YY;E
p:automatico	g68H
p:aux	L[b:
p:avant	:B7t
p:avanti	jKM4
p:avec	9^SD
p:avez	I>Bh
p:avis	>>Rc
p:año	a97R
p:b	H=SW
p:back	;@^I
p:bail	JH<]
p:baja	7EBo
p:balance	C0Ta
p:banco	JC<b
p:bank	=EHi
p:barca	Ma^:
p:basta	<GUV
p:be	-CRc
p:before	,?6~
p:beginn	DFh;
p:beginnt	]JV?
p:bei	%N;o
p:beide	M=Id
p:beitrag	cPF>
p:bent	F>Hi
p:bescheid	>E=i
p:betaalt	?T=V
p:betal	][7@
p:betalen	:O>a
p:bien	F>Hf
p:bij	%-[_
p:bitte	?P3b
p:bleibt	iRD5
p:blijven	U]_7
p:bonjour	a3i3
p:brauchen	7BGl
p:brief	I@SW
p:buiten	ABhF
p:by	O7VR
p:c	Y8QM
p:c'est	PY@M
p:caldaia	OD;^
p:call	<N[M
p:can	;=Jf
p:can't	ILFa
p:canone	ABAk
p:capital	B=_G
p:card	7DaE
p:carga	9>bE
p:cargo	^a7B
p:carta	R;Df
p:carte	VQe7
p:cas	DCFj
p:casa	:@<m
p:ce	8IFc
p:cette	>1<u
p:chaque	S?JZ
p:charg	9HXT
p:charge	GIDd
p:che	_/RH
p:chf	HiI<
p:chi	T6=^
p:claim	@9In
p:cliente	f44G
p:clos	SJ?Y
p:como	O:G]
p:compte	816}
p:compter	Ca7H
p:comune	:AfH
p:con	M<LZ
p:conclu	TJ9[
p:condizioni	QD?_
p:contract	D<iB
p:contrat	g.@F
p:contrato	V;TK
p:contratto	R6OR
p:correo	V^<C
p:corte	HA?g
p:courrier	:EQ_
p:court	aL<O
p:cover	MHCb
p:cuenta	FH;e
p:cuota	aC6K
p:customer	TA2i
p:d	K>US
p:d'année	iJI5
p:da	aO,L
p:daarna	^?/Q
p:dag	>@9q
p:dal	:CbK
p:dalla	Q<Af
p:dalle	PS<[
p:dan	IJ)d
p:danach	dGH@
p:dann	]8;L
p:das	?FaN
p:dat	fQ=D
p:date	=o+B
p:day	6?An
p:days	ADAn
p:dear	IDc@
p:debit	9IKi
p:dei	H8Qa
p:del	Ja,Z
p:dem	:75y
p:demeure	@[CL
p:den	c:RD
p:derzeit	iJK6
p:des	5;Yb
p:descuento	>?YW
p:desde	@P&e
p:despué	3a8^
p:deux	Z<UI
p:deve	MH7b
p:deze	PS4U
p:di	=IQZ
p:die	Ta6G
p:dies	>TAU
p:direct	9HHj
p:dit	UB8a
p:do	GS7[
p:doen	Ra>A
p:does	CLCb
p:doet	E?Bj
p:domain	OaGB
p:don't	Y^<C
p:dont	M?;g
p:door	b>LJ
p:dopo	H4*o
p:dos	Ed;J
p:due	.a;V
p:dura	_R@F
p:durata	J?aN
p:dus	8ZXP
p:duur	@KUT
p:duurt	;EYX
p:délai	>^3O
p:día	@8XV
p:e	_O@K
p:een	J>7h
p:eens	79^^
p:eerder	2[7a
p:eerste	K;=h
p:efecto	:F[]
p:ein	AB,o
p:einddatum	8=>m
p:eine	RaS@
p:einen	C7@q
p:einer	>8As
p:elle	_7LM
p:ende	I.XV
p:endet	?KPa
p:ends	=IEi
p:entro	2)@v
p:equipo	S8LX
p:er	LgP<
p:era	F=@j
p:erstellt	EDBg
p:es	8X@]
p:escrito	EIHc
p:essere	F@Cf
p:est	R@RP
p:está	a9=L
p:euro	Rdc1
p:example	B[8X
p:expir	HC?a
p:facture	;a@T
p:facturé	Q>JZ
p:factuur	^W@A
p:faire	a;IN
p:fatta	@@Ha
p:fattura	FW@Q
p:fecha	..aV
p:fee	<O:^
p:fest	bVK=
p:fin	V:=[
p:finisce	aJ[8
p:fixed	6@>n
p:fois	J8dC
p:formule	aG5S
p:fr	Aaa7
p:frau	86^N
p:free	H@aK
p:frist	=5Va
p:fällig	RB?Z
p:für	R_.I
p:gaan	aL?O
p:gaat	aECB
p:garage	XI^=
p:garantie	><:o
p:garantía	D8Bm
p:gas	:@:n
p:gegen	@5?q
p:geht	?_:W
p:gekündigt	@PEX
p:geld	QH;_
p:gentile	Y@?Z
p:genügt	HDHe
p:geschlossen	QJ:^
p:get	@FO[
p:gezahlt	CDGa
p:give	<FHg
p:già	[?1^
p:gli	A9?n
p:go	<>Qa
p:goed	C<Ia
p:goes	U=_?
p:good	OJ:d
p:gracia	Y<KS
p:grati	?>RT
p:h	.GHo
p:ha	lT-<
p:haben	>1[W
p:hace	Wd4<
p:hallo	D<@i
p:has	aN3L
p:hasta	W'/f
p:hat	@<aN
p:have	CcAJ
p:hay	F<Cc
p:hebt	>?[L
p:heeft	9Ph=
p:hello	A<Fa
p:het	JM/g
p:hoeft	[?ES
p:hola	?BST
p:hora	<BFl
p:huur	AF?c
p:hábil	JBGc
p:i	6XSP
p:i'm	=X2]
p:ich	ZA;Y
p:if	YK/Q
p:ihnen	PN8W
p:ihr	[/aB
p:ihre	aWL@
p:ik	UaAH
p:im	a1CP
p:in	P>HZ
p:inachtnem	9LGi
p:includ	:EGn
p:indeterminato	@HJc
p:información	F?PZ
p:innerhalb	7[<S
p:instruction	KC?a
p:insurance	V@IW
p:interest	?TCY
p:is	AG?g
p:ist	RD9a
p:it	?VMT
p:iva	HhD9
p:ja	?B4n
p:jaar	ZO7P
p:jahr	cbC6
p:janvier	O8aK
p:jeden	EC?j
p:jeweil	l]I.
p:jullie	]J?K
p:jusqu'au	N;Da
p:jährlich	fIV5
p:kan	D5Ka
p:kann	E@>k
p:karte	FB:g
p:keep	aG5J
p:keer	IbK@
p:keine	T>;U
p:kleine	M]1S
p:know	aD9D
p:kosten	JL9a
p:krijgt	[T8Q
p:kunt	7S2c
p:l'abbonamento	cIBA
p:l'anno	XC=]
p:l'avance	FE@i
p:laat	Fa<L
p:lang	ED7m
p:las	T=5]
p:later	?66v
p:laufende	4CaG
p:laufzeit	K@dD
p:lease	bGZ;
p:least	CKAh
p:leav	aFHB
p:legal	GH;i
p:lei	^F:K
p:let	aC>B
p:letra	CEKa
p:letter	AdSA
p:lettre	E>Ck
p:lid	baH:
p:like	-?Ko
p:list	SB;Y
p:lo	Jf)L
p:local	J8R[
p:loopt	V;2U
p:los	9)Bu
p:läuft	Y5:S
p:ma	@<(z
p:maand	V]1K
p:maar	7^8Q
p:mag	7?aN
p:mail	B;UW
p:mancanza	<8>p
p:mando	PX;O
p:mantenimiento	aMHB
p:mañana	;CHj
p:me	d9)G
p:meer	M*Kc
p:melden	TY;I
p:mensual	OaBA
p:merci	a?NK
p:mes	VbW6
p:mese	Z?BS
p:met	E)aU
p:meter	BaJE
p:mindestlaufzeit	[:EN
p:minimum	=FJg
p:mise	9XTI
p:mit	7=;r
p:modem	_H=G
p:moet	FE?f
p:mogen	7HAm
p:moin	E9@q
p:mois	:FR_
p:moment	4V@c
p:mon	IIGa
p:month	W7NM
p:more	E?UV
p:muss	DI=i
p:must	;C@o
p:muy	>>WV
p:más	h_I9
p:möchte	;MKg
p:müssen	H9;i
p:na	E@Ib
p:naar	Oaa=
p:nach	K[:N
p:nada	f><C
p:natural	AY5S
p:nel	HF<f
p:neu	cUB;
p:new	A*Pm
p:next	J?E_
p:nicht	MG(a
p:niet	[X(J
p:nieuwe	haG4
p:niks	dIX8
p:no	>NLZ
p:noch	3I[O
p:nog	0_XD
p:noi	^:DK
p:non	K.L^
p:nos	IE7a
p:nosotro	Z@TG
p:nostro	AB:i
p:not	0IFn
p:nota	2VJW
p:notice	:CBn
p:nous	TSX?
p:nu	lG;@
p:nulla	?J<g
p:number	>D@m
p:numero	<C^L
p:nur	Wa<E
p:o	&WTT
p:oder	X@?T
p:off	,SaP
p:offerta	8KFh
p:oficina	Za;@
p:ogni	CCEf
p:ohne	^:;S
p:oltre	>]<J
p:on	aC?Q
p:once	C@N_
p:only	<B6q
p:ons	L8VO
p:ont	aLX;
p:onze	GZa<
p:ook	ZN9O
p:op	P@G[
p:opzeggen	8F3t
p:opzegtermijn	=@3r
p:or	LW5T
p:otro	q:55
p:our	ES5_
p:out	aNP@
p:over	[[?E
p:overeenkomst	aI1S
p:p	X8;a
p:pagamento	@>Em
p:pago	@aGK
p:paid	;<^L
p:paiement	K>Gf
p:para	S8IW
p:partir	B?aI
p:pas	ObO?
p:pass	:EEh
p:passe	K?QX
p:passé	<GKf
p:pay	7=TZ
p:payer	PaPA
p:payment	=U?W
p:pec	IBFg
p:per	LCBa
p:period	J;:f
p:petit	JKl5
p:peut	?GDi
p:piano	:EaR
p:pièc	W@@a
p:più	4ISX
p:plan	Y7ZE
p:plazo	X2;_
p:please	>EBi
p:plus	T3TS
p:poi	jX>5
p:police	aHDE
p:policy	>A=o
p:polizza	L;^J
p:por	kV@7
p:posto	SW[?
p:preaviso	.BUa
p:preavviso	D?Ga
p:preisgarantie	?BWV
p:premium	JSc;
p:presente	OQ2a
p:prezzo	=IW^
p:pric	DGLb
p:price	?HIf
p:prima	2JX[
p:prime	:QVQ
p:primera	GDDc
p:print	EHFa
p:prix	D@XX
p:prorroga	cA>C
p:prélèvement	W=TK
p:próximo	GX<U
p:puede	@5=s
p:put	CE<j
p:può	88YV
p:période	WA@T
p:póliza	[F:N
p:quando	8A]P
p:queda	:SJV
p:quello	eDEB
p:qui	7aUD
p:quindi	aBOD
p:r	?EJc
p:rappel	EdP>
p:rata	D]@K
p:rate	N<PW
p:read	CHEb
p:recibo	OV6S
p:recommandée	FKDb
p:reconduction	9>Bo
p:regola	EF?g
p:reken	aG=H
p:remplacement	DBBe
p:renew	4A<w
p:rent	OB>]
p:rental	E@O^
p:resta	BP9b
p:reste	.a<Z
p:retard	N<Le
p:return	Y@AR
p:rien	QW8U
p:ring	JKEb
p:rinnova	eE@?
p:rinnovo	Y?7W
p:rinuncia	EEHd
p:rond	@ESZ
p:réception	EaQ?
p:réclamation	BJGd
p:s	U=8a
p:salvo	E;Jl
p:samedi	Z@AT
p:sans	:2Ri
p:sarà	=<=p
p:sauf	ND@a
p:scade	UG8R
p:scadenza	HA@h
p:schade	T;SQ
p:schreiben	CBAi
p:schriftelijk	XF?U
p:schrijven	?FEe
p:se	UH?V
p:season	MM;f
p:sein	CI@h
p:sera	P5PT
p:serve	@E>l
p:service	B>]K
p:servicio	Na?F
p:should	DB@g
p:sich	iZ?6
p:sie	9"D{
p:siempre	X?LN
p:sigue	a6QJ
p:siguiente	_8a:
p:sin	J75i
p:sind	IZd>
p:siniestro	]8BY
p:so	aaA=
p:sola	hNS7
p:solde	H<Kf
p:solo	EVa?
p:son	M<If
p:sono	XfR6
p:sonst	<MRU
p:sont	T3;h
p:sous	AHBf
p:spese	6iM?
p:spätesten	D<Gi
p:stand	JCb@
p:statement	ODFa
p:still	?EUX
p:stopt	?BIg
p:su	X@SK
p:sua	4G;p
p:sur	FK>a
p:t	?O/g
p:tard	<6Is
p:tarde	E@Ci
p:tarif	;CQc
p:tarifa	8ALc
p:tarjeta	IZ_:
p:team	6<?q
p:tecnico	DHCf
p:tegen	H;aO
p:tempo	7BFl
p:ten	GGCc
p:tenant	JJ<h
p:term	8eOF
p:termijn	8JDm
p:termina	Q@ZG
p:termine	^=EM
p:than	284~
p:that	67Jk
p:then	cR?@
p:they	]A9H
p:this	L8B]
p:through	HaCD
p:ti	aX<P
p:tiene	RBCa
p:toch	aKFF
p:todo	?TEV
p:tot	MZ>O
p:total	Ht+7
p:totale	CY=Q
p:toute	@K<i
p:transferencia	>]8Q
p:tu	[5b:
p:tácitamente	WD>T
p:término	X==X
p:ufficio	HDEa
p:uhr	B2Hi
p:un	A"5~
p:unbestimmte	O<L]
p:und	VS*T
p:under	LW=S
p:une	H=^Q
p:unit	OA7c
p:uns	MG2a
p:up	W6^D
p:us	S69Y
p:use	KI@]
p:usted	=3:}
p:uur	?S)l
p:uw	?<VY
p:v	=59r
p:va	X;AU
p:valable	DJJa
p:van	HP8a
p:vanaf	=6Dn
p:vanzelf	bIF@
p:vencimiento	T<<b
p:venerdì	a@FI
p:verlengd	WG?R
p:verlängert	hGJ:
p:verzeker	R9Bg
p:vez	K;<h
p:via	R<JT
p:vigencia	HABa
p:vigente	cE;G
p:virement	Q<M[
p:visit	SG<Y
p:visite	Y>ER
p:vivienda	DGCe
p:vom	YaN@
p:von	ZM_;
p:voor	Pb7I
p:vooraf	GEKb
p:voorwaarden	;>Od
p:vor	;RK]
p:vorher	?:Bn
p:vous	>TOS
p:want	CU>X
p:was	S1<^
p:we	aKKH
p:week	IM1p
p:weer	9GBm
p:weg	W<DX
p:weiter	S1CY
p:weitere	]=CW
p:werden	>Y:R
p:werkdagen	C=<k
p:weten	<>Pa
p:what	Ee<D
p:when	@EU[
p:where	CHGc
p:which	aH>I
p:wieder	e7GG
p:wij	Kb3I
p:wil	AG9l
p:will	@7TY
p:with	-QPY
p:within	9Q;e
p:without	HBCh
p:won't	<DRZ
p:worden	Z[L@
p:wordt	_X0E
p:work	9<2|
p:writ	KIEa
p:write	4DHo
p:written	BKHa
p:wurde	QC>a
p:x	H:@i
p:y	OX?P
p:ya	<0?q
p:ze	9CCl
p:zelf	6S;b
p:zijn	3T6a
p:zit	;E@k
p:zonder	YhE5
p:zu	Ma@I
p:zum	E4Md
p:zur	aREE
p:¤	;aLJ
p:º	^L;Q
p:è	fI<C
p:échéance	^A1R
p:écrit	LGGa
p:été	cWZ4
p:être	D=V[
p:über	BLfA
s:# #	9+Gj
s:# :	OO:a
s:# a	9Sg=
s:# days	EFGf
s:# de	8aaB
s:# die	D=gB
s:# for	JIAa
s:# il	>UCR
s:# in	J?9m
s:# klachten	MDIa
s:# la	3VJb
s:# le	?aW=
s:# les	KbFA
s:# per	GB2s
s:# your	C6Na
s:# {x}	>TFS
s:# ¤	?G:b
s:# ⏎	8T8b
s:. #	Z@2Y
s:. :	<F[O
s:. a	a]5E
s:. are	>YGS
s:. art	>8bI
s:. cas	BHLa
s:. caso	U8:f
s:. chi	7E9o
s:. contract	7GVR
s:. contrato	<JaJ
s:. contratto	FIj8
s:. dat	IeA?
s:. de	4KN]
s:. die	5@aW
s:. el	^2?M
s:. en	DBEd
s:. est	:HO^
s:. garantie	MMCa
s:. garanzia	HJ>g
s:. i	B?aK
s:. il	@0aX
s:. in	@S=a
s:. is	?OKa
s:. je	Od8D
s:. krijgt	;aEM
s:. kunt	=KIg
s:. la	Aa@J
s:. law	@BEj
s:. le	2HCk
s:. lo	479z
s:. melden	ECKb
s:. no	WF@Q
s:. non	aaD;
s:. nouvell	JMBb
s:. per	gFF;
s:. reclami	L7Gl
s:. se	[:5M
s:. sie	YW@G
s:. su	MG=c
s:. term	<HXL
s:. the	]>WC
s:. u	=a:R
s:. vertrag	@IVS
s:. votre	CBk8
s:. vous	Nai2
s:. we	DBAd
s:. wer	QB@a
s:. will	;>Fn
s:. you	;CBq
s:. {x}	;D=o
s:. ⏎	aH9S
s:: #	W>A]
s:: .	YI1U
s:: con	<A?m
s:: de	7D_P
s:: entro	@9XV
s:: sous	KEHa
s:: {x}	?=9o
s:; la	:JAk
s:? het	W1?Z
s:a .	>SJV
s:a de	A<Ra
s:a del	:A?l
s:a indeterminato	;MHe
s:a of	M=^G
s:a period	=VGV
s:a prórroga	hKH9
s:a que	fNM9
s:al .	L>HZ
s:am .	]GY<
s:an .	EGaF
s:and a	IdQ;
s:are for	KH>f
s:art #	D?VV
s:at time	aLL@
s:au .	><:p
s:au de	A69q
s:be for	CMHb
s:be in	C;Im
s:bis .	LE=a
s:bis kündigungsfrist	aK>G
s:bis ⏎	U@[A
s:by at	cMM<
s:cliente en	KGFc
s:con antelación	oHA1
s:con de	<KGh
s:contract on	DMDd
s:contratto durata	@KGb
s:dan u	?@XS
s:dans délai	<S>V
s:date {x}	GR@Y
s:date ⏎	Gh9:
s:de #	@YNK
s:de .	?LNY
s:de al	E@Hh
s:de binnen	M=Ld
s:de con	4BU[
s:de el	R@XN
s:de en	Sa<B
s:de is	<[?R
s:de part	ZF<O
s:de se	C>UU
s:de van	D7eH
s:de wordt	;VaI
s:de y	/GXg
s:del .	AR;Y
s:del al	]H<M
s:del en	?IGg
s:der ist	B7Rd
s:der und	eBH@
s:des .	@JVX
s:des :	BFAf
s:di in	cA?E
s:di non	BG:j
s:die beträgt	BFh<
s:die von	8FCk
s:dit binnen	OaM@
s:du :	7?Cf
s:du de	>BTY
s:durata il	LMe;
s:een van	aE>O
s:eine von	SX^<
s:el .	%RWT
s:el con	V=[I
s:el de	>@N_
s:el del	cHOA
s:el no	bJJD
s:el podrá	=BHi
s:el puede	cNN<
s:el que	<^XJ
s:el y	DE?c
s:el ⏎	D5VS
s:en #	?YOH
s:en .	9G[N
s:en daarna	DL=c
s:en jusqu'au	DL?a
s:en plazo	8@6o
s:en {x}	8K@k
s:en ⏎	d=a9
s:ends {x}	aJAH
s:entro {x}	=ITU
s:er mit	aOO?
s:er sich	FMBa
s:est dans	L?Gd
s:est par	;KP]
s:est pour	@Gk7
s:for .	=LHg
s:for further	UH7X
s:for period	AMBe
s:for to	@D;n
s:for unles	jLL7
s:fr #	?j;=
s:ha di	CLaG
s:hasta {x}	B;7n
s:het .	>^=I
s:het binnen	4MEa
s:het door	aMGC
s:ihr läuft	FKHa
s:il a	AE6m
s:il di	/A>k
s:il e	gGM>
s:il in	UK_?
s:il per	@CYP
s:il può	>EDk
s:il si	BKAd
s:il va	@WHU
s:il è	@_XA
s:in .	_V>C
s:in :	CCh;
s:in di	PU@Q
s:in e	TIa>
s:in last	EDHd
s:in momento	2IFn
s:in within	C>Mj
s:inachtnem een	aMJ@
s:innerhalb {x}	@iC;
s:is .	ZP3I
s:is for	?C]M
s:is {x}	@a7J
s:it be	ELaD
s:it for	HMBd
s:jederzeit einer	1HJo
s:jeweil {x}	gML6
s:jusqu'au .	?IRa
s:la .	bK5H
s:la :	W=DR
s:la al	AGJb
s:la de	2A_Q
s:la del	=5Ye
s:la des	8==n
s:la di	?]Z@
s:la en	7MBk
s:la in	BCcE
s:la le	PbA@
s:la no	b9BB
s:la per	:BQV
s:la è	;D;l
s:las se	:VJZ
s:laufzeit {x}	aI<C
s:le .	K5UR
s:le avec	2GDo
s:le et	TK6Z
s:le peut	6HHl
s:le que	>GbG
s:le si	DDGe
s:le un	>c<B
s:le {x}	DG9g
s:le ⏎	@YMP
s:les de	J:Fi
s:lo con	II<^
s:lo in	@GGe
s:los de	GA=i
s:los se	ECDf
s:m ⏎	=HSa
s:may this	@LKa
s:met van	bH:F
s:must it	hJG<
s:ne pas	?<WT
s:nicht .	@EDj
s:nicht einer	kMJ6
s:niet .	;AGm
s:niet met	F:Kl
s:non disdetto	hOH;
s:not .	EHFc
s:not than	aCCH
s:of #	JX?Q
s:of .	=<=s
s:on .	A<TW
s:on and	YG?V
s:op .	A>0l
s:op {x}	6?;u
s:op ⏎	b8TH
s:oponerse la	kML5
s:over factuur	M;Mf
s:par recommandée	cKE<
s:per .	8@/z
s:peut le	6IIk
s:please within	LfK:
s:poi avanti	aF=M
s:por con	cJD>
s:por más	gKK9
s:préavi de	YH=L
s:que el	@?ZP
s:renew successive	AM@e
s:renew you	mMH3
s:runs {x}	LI>_
s:sans de	II?g
s:sauf donné	cKF?
s:se a	Z^Z8
s:se en	3+=~
s:se par	cC<H
s:se por	?AdQ
s:se prorrogado	FMCb
s:se tous	LAEf
s:sera pour	AJ?e
s:sera sous	KFLa
s:si di	JL=a
s:si entro	H;Gi
s:si per	?LaF
s:sich {x}	eIK;
s:sofern nicht	aLHB
s:su .	Y9=[
s:successive of	<K8n
s:sur compte	A=@h
s:t {x}	;F>i
s:te .	VT9P
s:termina {x}	FH=a
s:thank for	MMAa
s:that you	<[LR
s:the for	?KAi
s:the has	jFR7
s:the may	:GHj
s:the period	L?UR
s:to .	ACPa
s:to and	>bAE
s:to for	8I;r
s:tot .	DLDa
s:tot met	=LAg
s:total #	>e%K
s:u bedrag	OaOA
s:u binnen	HDEa
s:u niet	V=?W
s:um {x}	bNO?
s:un de	aOQ=
s:un di	aQ<G
s:un se	:<Il
s:una de	]?b:
s:und sich	^I:O
s:unles give	kMN5
s:unles party	aMMA
s:unter einer	bJL>
s:up {x}	AHc@
s:uw .	_W8I
s:uw is	IE5k
s:van .	EDCg
s:vanno entro	K?Ld
s:vous de	Bd]7
s:we'll you	DKCe
s:wenn nicht	Z_I:
s:wij u	EbDD
s:will you	@FFi
s:wordt voor	VKk1
s:y de	@]YA
s:y el	<_WA
s:y prorroga	aMBE
s:year {x}	FKCe
s:year ⏎	CKBb
s:you a	EACh
s:your .	DBCi
s:your for	KJ4o
s:your is	?:aK
s:your runs	DMCf
s:zonder kosten	LaM?
s:zu .	)27~
s:zum und	eHF=
s:{x} #	G_[@
s:{x} .	SB@Z
s:{x} :	ZC:Y
s:{x} aprè	HJ?b
s:{x} daarna	AB=e
s:{x} danach	9>YS
s:{x} de	2AaZ
s:{x} durata	BFc<
s:{x} en	>C2r
s:{x} ende	CJ>h
s:{x} het	;FTZ
s:{x} il	.CDr
s:{x} in	>I;g
s:{x} is	PG9a
s:{x} kündigungsfrist	eEA;
s:{x} la	8PWZ
s:{x} le	?]BX
s:{x} les	H?Ah
s:{x} opzeggen	nIH1
s:{x} que	VH:W
s:{x} renew	YI:T
s:{x} roll	TK6_
s:{x} se	JD6a
s:{x} si	a=;H
s:{x} the	XA+]
s:{x} then	BMIa
s:{x} u	N4UY
s:{x} una	DJg;
s:{x} uw	LZ>N
s:{x} we	=EJd
s:{x} wordt	bJ;H
s:{x} {x}	W5"m
s:{x} ¤	JW@S
s:{x} à	EJAd
s:{x} ⏎	W8GW
s:¤ .	0Y_G
s:¤ for	DFBg
s:¤ if	JbEB
s:¤ per	BB7i
s:¤ ⏎	;^DI
s:à de	[a;?
s:à le	DLDa
s:à moment	-@Br
s:à pendant	D?@f
s:è per	:IMc
s:échéance {x}	GJEa
s:être dans	M>Nc
s:⏎ .	4Uf?
s:⏎ are	JBDe
s:⏎ de	;l7F
s:⏎ der	<8Zj
s:⏎ di	[ZD=
s:⏎ en	FB@g
s:⏎ het	BaJQ
s:⏎ in	@DYS
s:⏎ invitiamo	NhK8
s:⏎ is	FV?P
s:⏎ la	a@5Q
s:⏎ obra	HCAc
s:⏎ pay	NaN@
s:⏎ per	@DPW
s:⏎ que	XJ7V
s:⏎ term	G?h9
s:⏎ the	BGOa
s:⏎ u	I@Bd
s:⏎ you	EX9U
s:⏎ {x}	:6Ld
s:⏎ à	d^97
t:# # #	S:ZO
t:# # ⏎	?d6H
t:# % ⏎	I?Bb
t:# . de	EUb=
t:# . le	E:U[
t:# durata .	LMe;
t:# eur ⏎	?dQD
t:# euro .	Paa;
t:# ¤ .	TL>X
t:# ¤ ⏎	CJ1e
t:. # :	DSc>
t:. # die	CJbA
t:. # il	F@Gd
t:. el contrato	<JaJ
t:. en cas	BHLa
t:. if you	BDFi
t:. il contratto	FIj8
t:. in caso	HEDe
t:. sans nouvell	JMBb
t:. si el	OD@[
t:. we will	C?Kg
t:. you must	bMHA
t:. ⏎ #	V4%d
t:. ⏎ art	>8bI
t:. ⏎ i	DCBi
t:. ⏎ il	>:Oh
t:. ⏎ la	4cGH
t:. ⏎ le	2VLZ
t:. ⏎ se	R:8U
t:. ⏎ si	=BEm
t:. ⏎ the	_?Z>
t:. ⏎ votre	EDc?
t:: {x} .	KG>a
t:: ¤ #	^7CY
t:? laat het	S?JZ
t:a la prórroga	hKH9
t:a meno que	fNM9
t:a tempo indeterminato	;MHe
t:a term of	IId=
t:and renew for	XI>T
t:art . #	D?VV
t:bis {x} .	LE=a
t:bis {x} kündigungsfrist	aK>G
t:bis {x} ⏎	U@[A
t:con preavviso di	AI=e
t:con una antelación	oHA1
t:con {x} de	FLIa
t:contract ends on	DMDd
t:dans un délai	>O@X
t:de votre part	HHBf
t:del {x} al	]H<M
t:dit bedrag binnen	OaM@
t:durata . il	LMe;
t:een termijn van	iA;D
t:el plazo de	EI?a
t:el {x} .	*0YZ
t:el {x} y	LE@a
t:el {x} ⏎	D5VS
t:en cas de	<=Fl
t:en el plazo	EI?a
t:en met {x}	8K@k
t:en un plazo	<9>r
t:ends on {x}	aJAH
t:entro il {x}	=ITU
t:for a further	UH7X
t:for successive period	AMBe
t:for up to	KECf
t:for {x} .	@NMa
t:for {x} unles	jLL7
t:fr . #	?j;=
t:ha durata di	CLaG
t:hasta el {x}	/=;q
t:il {x} e	gGM>
t:in caso di	B?Bg
t:in qualsiasi momento	;JIf
t:in the last	FILa
t:in writ within	C>Mj
t:inachtnem van een	aMJ@
t:innerhalb von {x}	@iC;
t:is renew for	BLDf
t:jederzeit mit einer	1HJo
t:jeweil um {x}	gML6
t:jusqu'au {x} .	?IRa
t:laufzeit bis {x}	aI<C
t:le délai de	WL:Q
t:le préavi est	YH=L
t:le {x} .	K:[K
t:le {x} et	TK6Z
t:le {x} pour	FLe<
t:met inachtnem van	bH:F
t:nicht mit einer	kNL6
t:niet eens met	J=Lg
t:not less than	hKJ9
t:of ¤ #	JX?Q
t:on {x} .	A<TW
t:on {x} and	ZG?U
t:op {x} .	B?3j
t:oponerse a la	kML5
t:par lettre recommandée	cKE<
t:please pay within	MbL?
t:poi va avanti	aF=M
t:por {x} más	gKK9
t:préavi est de	YH=L
t:renew for successive	AM@e
t:runs to {x}	AMJb
t:sans nouvell de	JMBb
t:se prorroga por	ZJ<Q
t:si rinnova di	OM@Z
t:sich um {x}	eIK;
t:successive period of	@L>h
t:sur votre compte	A=@h
t:t m {x}	;F>i
t:termina el {x}	FH@_
t:thank you for	MMAa
t:tot en met	=LAg
t:tot {x} .	DLDa
t:total ¤ #	>b%N
t:um jeweil {x}	bNO?
t:un délai de	[T@I
t:un plazo de	LS4V
t:unles either party	aMMA
t:unles you give	kMN5
t:unter einhaltung einer	cLL=
t:up on {x}	ELd=
t:wenn er nicht	[?JO
t:y se prorroga	aMBE
t:year . ⏎	CKBb
t:your membership runs	FMEc
t:{x} . #	4>Wa
t:{x} . daarna	NF@Z
t:{x} . il	;FFg
t:{x} . la	3FaX
t:{x} . les	ICCe
t:{x} . si	I?Ea
t:{x} . then	BMIa
t:{x} . ⏎	T<OR
t:{x} al {x}	[H;P
t:{x} and is	SJ=[
t:{x} and renew	[J?P
t:{x} en wordt	aL<M
t:{x} y se	]J@I
t:{x} ⏎ kündigungsfrist	dFA<
t:¤ # .	<SaB
t:¤ # for	DFBg
t:¤ # if	JbEB
t:¤ # per	BB7i
t:¤ # {x}	C9Na
t:¤ # ⏎	=[AN
t:à tout moment	-@Br
t:⏎ art .	8MYN
t:⏎ la invitiamo	NhK8
t:⏎ please pay	NaN@
unit:day	Lr"X
unit:month	T"hT
unit:week	l,/W
unit:year	"+b~
w:!	E%,|
w:#	<PTU
w:%	8A@k
w:.	HAJf
w:;	=GTa
w:aan	6RG]
w:aangegaan	HLi7
w:aangetekend	j7>K
w:aangetekende	XG?P
w:ab	Ca5M
w:ablauf	b7DN
w:abo	W@UI
w:abonnement	>?[L
w:abono	DCLc
w:about	I3Bh
w:abzug	MeF;
w:afbetalingsplan	BGDg
w:after	AV0a
w:agence	I:;h
w:agreement	LKf>
w:ahead	a=:I
w:ahí	@CYT
w:al	OX;S
w:algemene	F;aQ
w:all	;:_I
w:alle	Q8/m
w:alleen	hK<C
w:allow	7[:Q
w:almeno	O?B[
w:alor	73^L
w:als	]&<Z
w:also	>JUX
w:altrimenti	1aES
w:am	<NbL
w:amount	LdK<
w:anche	[A.W
w:ancora	PE;a
w:ander	Q;NT
w:anno	nMV/
w:annuo	JI5k
w:année	XV_8
w:another	NG0b
w:answer	IBJa
w:ante	W"%a
w:antelación	Z@NK
w:anticipación	O@CX
w:anualidad	jMD7
w:any	OD<^
w:appeal	MBKa
w:apply	>FEg
w:aprè	1V"h
w:are	QW'V
w:arrendamiento	[Ia=
w:arrendatario	ZB@M
w:arriva	E?L_
w:arrive	BKf;
w:article	<NHa
w:as	[E7T
w:ascensor	JE?e
w:assureur	KKDa
w:así	U;0_
w:attention	Z:VF
w:attiron	]=VB
w:auch	JfT9
w:auf	PYZ@
w:aufhören	aKHC
w:auszug	V@LS
w:auto	C>RZ
w:automatisch	OK:b
w:automática	EHAa
w:aux	@;1t
w:avant	V/9a
w:avanti	eER@
w:avez	9H[N
w:avis	_'DP
w:avisa	>JId
w:aviso	a24M
w:avviso	7JFk
w:año	Z>XG
w:back	899w
w:bailleur	=JDg
w:balance	FL@a
w:banco	4R2e
w:bank	A?Bm
w:basta	N^l-
w:bastano	aF>E
w:because	XGa@
w:bedrag	BW7S
w:been	JA,p
w:before	N@>]
w:begleichen	LiK7
w:bei	PH+_
w:beim	G>RY
w:bent	7<Nf
w:bericht	8G>j
w:berth	WJa?
w:bescheid	aKKE
w:beschwerden	I?Me
w:betaal	NfN:
w:betaalt	@hIC
w:betalen	?VCO
w:betrag	>bFE
w:beträgt	@Df@
w:bewaar	AE8n
w:bezorgd	MfN:
w:bezwaar	K3Lo
w:bij	ON?V
w:bijna	?Fe>
w:bill	CaAH
w:binnen	2a-X
w:bisogno	EGe?
w:bitte	EO9a
w:bleibt	A@6n
w:blijft	9>4t
w:blijven	B?;o
w:bond	D9aD
w:box	^[Q<
w:brauchen	c@?@
w:brief	paK-
w:but	?X=V
w:cada	D<Ja
w:calendario	^a@:
w:call	P@AZ
w:can	U>PP
w:canone	M<2m
w:car	^C<J
w:card	DHaD
w:carencia	DD4m
w:carry	=FU[
w:carta	jE>>
w:carte	9D4j
w:cas	@.Fm
w:casa	6:8s
w:caso	O+1h
w:ce	Nl-F
w:celle	TEc;
w:certificada	g=F=
w:certificat	FG=i
w:certificato	GH5n
w:cessazione	K;M_
w:change	GFEb
w:changer	VI?[
w:charg	EF<h
w:check	DBBk
w:chi	^P@H
w:chiedere	G=Dj
w:chiusura	LCEe
w:ci	S_K>
w:cierre	dB@A
w:cirugía	GD9h
w:claim	C?:q
w:client	P?,i
w:cliente	5;Im
w:clos	@K[L
w:cláusula	?EOa
w:cobertura	9V5a
w:code	:IEg
w:come	B5aM
w:complaint	J@If
w:completion	RkI4
w:compte	aV;G
w:compter	<NMX
w:comptez	F?Aj
w:comunica	]Fa9
w:conclu	KIf>
w:condition	[ZR:
w:congé	cAKA
w:conservé	>>=k
w:consommation	;JGg
w:contester	J:Cj
w:continu	^Fc4
w:conto	R>8b
w:contract	aMc5
w:contrario	]T=I
w:contrato	E7ZT
w:contratto	JLd?
w:copertura	Z?>U
w:correo	VCg4
w:corte	H7Ik
w:costo	F;:l
w:così	PK?Z
w:cover	>@Qa
w:cuando	BDCd
w:cuenta	IN;Z
w:cumple	NGa@
w:cuota	?2>u
w:current	Y@LO
w:customer	QB;_
w:d	KJ5_
w:d'année	ZL^;
w:d'avance	_Da;
w:da	8aFT
w:dabei	;JVQ
w:dal	4LKa
w:dalla	D]:P
w:damage	LBKb
w:damit	D1Ya
w:dan	E;Ma
w:danach	?RZL
w:data	Jaa7
w:daten	D>Hg
w:dato	E:Cm
w:davon	OK@Y
w:day	QC<^
w:debe	fV]0
w:deberá	K>Ab
w:della	N_;M
w:delle	P:@^
w:demande	RD4[
w:demeure	KgB?
w:den	jM>C
w:dentro	Da@L
w:denuncia	BO:Y
w:deposit	E>Hf
w:deposito	HG?d
w:depui	A71w
w:depósito	XaL=
w:derecho	9X>U
w:derzeit	>EaH
w:des	KM1a
w:descuento	C^8P
w:desde	=cID
w:desistir	GLCa
w:despué	21Ep
w:deuda	J@?e
w:deux	O88k
w:deve	V4Ca
w:devuelve	K<Ji
w:deze	<qR1
w:dice	aD2U
w:die	M0If
w:diefstal	A:Dl
w:dies	9ZDO
w:diritto	I58i
w:dispone	Ej=:
w:dispose	I=Fg
w:disposez	?^AN
w:dit	>F=e
w:do	eD3B
w:doce	MHe:
w:document	GKFb
w:doen	@;2q
w:doet	pC@1
w:doit	[3Bh
w:don't	C>Bl
w:donc	N?9f
w:donné	_;MJ
w:door	M7VR
w:dopo	C'Ra
w:dos	E<=o
w:dossier	EFIc
w:droit	<M_J
w:due	TL-a
w:dura	H:bC
w:duración	B?q8
w:durante	<>3w
w:durata	;8o8
w:durch	9JAf
w:durée	G7q6
w:dus	668v
w:duurt	HAi9
w:défaut	Id?B
w:délai	TS(U
w:dénonciation	V?LO
w:dépôt	HgI;
w:día	?V8a
w:dürfen	B=Ki
w:een	W9TQ
w:eerder	C?Q^
w:eerste	I>]H
w:effect	LIaC
w:eigen	;HWT
w:ein	7RDd
w:einddatum	OFbD
w:einde	YB:P
w:eine	IdPA
w:einer	T<>Y
w:einhaltung	fFG=
w:einmal	CFaC
w:eintrag	JBGe
w:elk	?HTW
w:elke	?=:t
w:elle	d7Z=
w:email	SJ<T
w:empieza	@DUT
w:end	B>Na
w:endet	PIe9
w:ending	ADp2
w:ends	IH=a
w:enough	eLL=
w:ensuite	Y>:[
w:enter	=MMd
w:entonc	R>ZM
w:entrega	JAHg
w:entro	-a5V
w:envoyée	@@V_
w:equipo	E9Sa
w:er	R<UO
w:era	68aR
w:erhalt	DcJA
w:erhalten	FdI@
w:es	ZQ^:
w:esa	HHg:
w:escrito	dAJ?
w:essere	;>Qa
w:est	V;TN
w:esta	9aKE
w:este	NV:S
w:está	7DaP
w:etwa	=IEi
w:eur	FX@T
w:euro	AVc@
w:every	>F6t
w:expir	QHaB
w:expiry	TJ?U
w:extend	aF:L
w:extract	SUX@
w:factura	4aGG
w:facture	DiC9
w:facturé	J3Dg
w:fait	WA_>
w:fall	i0K=
w:familia	=BNa
w:fare	=SAZ
w:fattura	?g@<
w:faut	k@5<
w:fecha	Y+QP
w:fermo	D?=m
w:fijo	=@aN
w:fin	d5LD
w:final	BKMa
w:fine	q=>3
w:fino	HU;[
w:first	N@NW
w:fix	LELa
w:fixed	B;cB
w:for	O<MZ
w:form	H@Jf
w:formule	@Jl4
w:fr	@h7?
w:frai	:aBN
w:free	AFAg
w:frist	]D:O
w:from	aN6N
w:further	SdO=
w:für	V5PR
w:gaat	?BXP
w:garantie	A:.|
w:garantía	M;6o
w:geben	NF=^
w:geef	=@Ih
w:geen	J:<f
w:gegen	F-Hw
w:geht	gFB?
w:geld	@;Hn
w:geschlossen	NGi5
w:get	::<t
w:gilt	W4b>
w:give	Z8;R
w:giving	=LLf
w:gli	MZ9N
w:go	=GBg
w:goed	@:6o
w:graag	R<=X
w:grati	>>7q
w:gratuitement	CE;m
w:ha	;0]W
w:haben	L0Gf
w:hace	5X9U
w:had	T5QS
w:haga	CADd
w:hai	:Z]B
w:has	S4KY
w:hasta	1JWV
w:hat	J0YW
w:have	V.0f
w:hay	o>49
w:hear	^D?G
w:hebben	J7YX
w:hebt	7gY;
w:held	LJBb
w:herinner	CdIA
w:hiermit	Bh[2
w:hinweise	C9Bn
w:hoeft	E<YX
w:home	>HFg
w:hoy	K;<l
w:huur	@DKa
w:huurder	I=;g
w:hábil	.UOU
w:höchsten	<A?o
w:i	PS@S
w:ich	hDH<
w:igual	ZHa8
w:ihn	[E@J
w:ihnen	*T/f
w:ihr	Z:[D
w:ihre	;ECg
w:ihrem	?JGf
w:ik	R;[I
w:ils	LbL<
w:im	RU?N
w:immer	<ERa
w:inachtnem	cH:C
w:informe	CIFa
w:initial	NHe;
w:innerhalb	@[NJ
w:innert	Ce?@
w:internet	CaX9
w:into	V;[K
w:invece	iD<A
w:inviata	D9<k
w:invitiamo	NhK8
w:invoice	CZ@L
w:iscritto	gHE=
w:isn't	QaG@
w:issu	Kca4
w:issue	IY^=
w:it's	c7MD
w:its	NU?V
w:iva	M?8f
w:ja	IDBb
w:jederzeit	6FAm
w:jetzt	9@5r
w:jour	GZ=Q
w:jusqu'au	Q:TP
w:jusqu'à	?FLc
w:just	7IWY
w:kalenderjahr	MBAa
w:kan	P>7]
w:kann	O^>I
w:keep	XC_>
w:keine	3E>q
w:kept	GI>g
w:klachten	J/Fs
w:km	LAAc
w:kommen	_aH8
w:komt	MA<b
w:kostenlo	HEIc
w:krijgt	.[1]
w:kunt	=>Dq
w:kwijtscheld	M=Je
w:können	O2?a
w:kündigen	Y>CL
w:kündigungsfrist	b?6F
w:l	24?u
w:l'abbonamento	9A[N
w:l'abonnement	F=Ja
w:l'anno	X@=W
w:l'app	MF9d
w:l'avance	a=KE
w:l'envoi	<a>E
w:laat	Y9?R
w:landlord	:UI]
w:lang	<+]P
w:langer	8;;o
w:las	GK"k
w:lassen	?>Gj
w:last	;7VW
w:late	DU;U
w:laten	?G>h
w:later	5A?r
w:laufzeit	S6d=
w:laut	RB@Z
w:lavorativi	K.Ap
w:law	>PYO
w:lease	WHc:
w:least	VR6P
w:leest	7Gp0
w:left	B>=n
w:lei	5Y4[
w:les	9Q2g
w:less	_@AN
w:let	_?VB
w:lettre	aEK@
w:letzten	;<;o
w:ley	Ha:L
w:licence	QKa@
w:lift	KHCd
w:like	J@aF
w:limite	83Au
w:livraison	V3Je
w:llegado	aKIB
w:lo	VH/Y
w:locataire	^>AM
w:location	;DaO
w:loi	@PCY
w:long	aL?I
w:look	GE:m
w:loopt	U;TN
w:looptijd	YFm.
w:lopende	_IU=
w:los	/Z"c
w:luego	D??e
w:ma	PV:N
w:maand	@K?j
w:maar	e@Y8
w:mail	oQ=7
w:make	@74r
w:mal	O?HZ
w:mancanza	Ea2W
w:massimo	@8?p
w:matter	DLCd
w:may	5?@y
w:me	mX>4
w:medico	CB1t
w:meer	U4>i
w:meet	=GAj
w:mehr	a;RH
w:meld	??<k
w:melden	>)Ev
w:member	ZF>S
w:meno	[@=L
w:merci	ba<5
w:mes	8BFn
w:mese	BC9i
w:met	R1OV
w:metton	LhL6
w:mi	e;R:
w:miete	ZI?N
w:mijn	YD^:
w:mindesten	F?Cf
w:mindestlaufzeit	QEj4
w:minimum	:<[R
w:minsten	T>8X
w:mismo	K9UU
w:mit	L<Ea
w:moet	VC>a
w:mogen	?ACk
w:moin	X6BW
w:mois	QV_:
w:moment	,C4z
w:momento	/HFp
w:month	6D@s
w:mora	<25r
w:more	T@:a
w:move	E>Ec
w:muss	a8;Q
w:más	:I4l
w:máximo	=@:m
w:médiateur	KCHa
w:médiation	MHFa
w:médical	FI?g
w:mínimo	S?aE
w:n	TfM5
w:n'a	F>UV
w:na	7R=_
w:naar	X:DR
w:nach	2a/a
w:nada	MaZ>
w:nadat	HbI@
w:natural	Pg1A
w:ne	J.7m
w:need	ZB:N
w:nel	>]6O
w:net	>t01
w:netto	A]<I
w:neue	>ECk
w:new	.;aU
w:next	CE:g
w:ni	<^;N
w:nicht	eJHB
w:niente	=D>i
w:nieuwe	TH=V
w:no	[6QO
w:noch	:0Go
w:nog	.Z)b
w:noi	M?=_
w:noleggio	W?XH
w:norma	G?<m
w:nosotro	7>Gk
w:not	][:D
w:noth	PD4_
w:notice	RI7Y
w:notifica	AcBA
w:notificación	NR?S
w:notification	M;Je
w:notre	<T<a
w:nous	[K@N
w:nouveau	9G:n
w:nouvell	FL@f
w:nuestra	TW>K
w:nuevo	[14b
w:number	WE?U
w:nuove	8LDh
w:nuovo	>D>k
w:nur	S6_F
w:nächste	dWC>
w:o	QY:R
w:obra	B<6n
w:oder	^:;_
w:off	8-Zb
w:offert	C>RT
w:office	f>H@
w:oggetto	<8iC
w:ogni	I:.u
w:ohne	TdJ<
w:old	GH;k
w:oltre	;c7H
w:om	4Q<a
w:ombudsman	HHJc
w:on	M6WT
w:once	?O@a
w:only	?A^H
w:ons	^-NM
w:ook	F;4l
w:op	PBdA
w:open	BE<i
w:opgezegd	>H<h
w:opnieuw	>B7q
w:opzegg	aJ=G
w:opzeggen	l?:;
w:opzegtermijn	F3@c
w:or	f@JB
w:other	_A<G
w:otro	a5QJ
w:ou	Gi.G
w:oud	JI8i
w:our	5OM]
w:out	J7F_
w:ouvrabl	B;Bi
w:ouvré	H39m
w:over	NM:^
w:overeenkomst	IGe?
w:overmaken	LaN?
w:p	?ISa
w:paga	_/>X
w:pagamento	6a:L
w:pagar	Ig=<
w:pagare	IaCA
w:pago	<P<Z
w:paid	>X8S
w:paiement	<R<V
w:par	eIW9
w:para	YZ7G
w:park	:@Aq
w:part	Y<GQ
w:parte	U8XI
w:partei	PaGB
w:parti	WA<U
w:partir	1ODb
w:partire	JBEa
w:parviendra	D@Ig
w:pas	J-Ce
w:pasado	A=R[
w:pass	K>Eh
w:passé	Cd:L
w:payable	HwD(
w:payment	AU;T
w:pendant	<6Dl
w:per	].IU
w:periode	_G>M
w:periodo	^?UD
w:permanencia	3@eJ
w:pero	=:Ka
w:person	>LFe
w:petit	GF6h
w:peut	8/9}
w:piano	;?;l
w:più	<_BR
w:plan	SC<a
w:plazo	IGn9
w:please	LjAB
w:plus	H@?e
w:podrá	K7?d
w:poli	Z>WG
w:por	i>T;
w:porque	_aX5
w:possible	;GAk
w:possono	@CHc
w:posto	R_5E
w:potenza	LAHe
w:pratica	JCIa
w:preaviso	f<5E
w:preavviso	a>BD
w:premie	D69n
w:premium	<COa
w:première	EEFa
w:prend	HDGe
w:presentar	F;@m
w:presente	3s18
w:previo	a;?G
w:prezzo	:ELa
w:price	9HMa
w:prima	Y:?R
w:primero	C>;m
w:primo	Z9;[
w:prior	]H>N
w:prorogato	TI7^
w:prorrogado	UKa?
w:prossima	aEBD
w:provider	DHEd
w:provision	@RHV
w:préavi	m0.D
w:prévenir	4ECn
w:próximo	Rd[6
w:ps	BFi:
w:pued	6@@p
w:puede	:J7i
w:puis	@USN
w:put	D@>k
w:può	42?t
w:période	:@]T
w:qr	LjL5
w:qualsiasi	;JIf
w:quando	3[9Y
w:que	M;N[
w:queda	H.ZR
w:qui	faP3
w:quien	bHDB
w:quindi	9W5W
w:quota	X]?E
w:qué	>DSU
w:rappel	7T@W
w:rata	>ADh
w:rate	O7XM
w:reach	PT>S
w:read	CGEa
w:recedere	ECBa
w:recepción	GfCA
w:rechnung	7jB=
w:rechtzeitig	;GEh
w:recibo	:c3K
w:recommandé	gQE;
w:recommandée	hFO4
w:reconduction	N>PU
w:reconduite	XHa8
w:record	PI;a
w:recour	H?Id
w:reken	UbU9
w:rekenen	?YJM
w:remain	WJ?S
w:remboursement	J<Hg
w:remplacé	HC9m
w:rendez	>@Ih
w:rendu	?8El
w:renew	aOGG
w:renewal	5O=n
w:renouvelle	_L_7
w:renouvelé	TJ8W
w:renovación	?EBf
w:rent	?N;f
w:renueva	fGV:
w:repart	bIPC
w:report	A9Hl
w:reposición	O7Ea
w:rest	:EXP
w:resta	?C:q
w:reste	D=Cj
w:return	L3Al
w:richiesta	>9Cm
w:ricorso	I7Bn
w:rien	96Bm
w:rinnovo	R?aE
w:rinuncia	iKF9
w:ritardo	K>Di
w:ritiro	[6AP
w:ruht	IDLb
w:rule	RE@X
w:runs	aEW=
w:règlement	W[V:
w:réception	PU8S
w:réclamation	H;Dk
w:régler	FaGA
w:réponse	JEDb
w:résiliation	hC@=
w:s	d5Z=
w:sa	RO@R
w:sagt	dLJ<
w:saisir	LE?f
w:salvo	aRAD
w:same	aF4U
w:sans	3IFg
w:sauf	b<ND
w:save	IJDa
w:scade	REh7
w:scadenza	]6RI
w:schade	G;Ej
w:schreiben	GgC?
w:schriftelijk	r3>9
w:schriftlich	^@SC
w:scritta	HaV>
w:se	W>UK
w:sein	[D;S
w:seit	B??n
w:send	HV?T
w:senza	?WVO
w:sera	KI(j
w:service	O@<a
w:servicio	XP8O
w:shall	GGAb
w:shown	LCCa
w:sich	T5RU
w:sie	XK7U
w:siempre	=:Bm
w:siguient	:Z<N
w:siguiente	SE<X
w:since	C=;m
w:sind	;JUX
w:siniestro	E99l
w:six	UL]@
w:so	a;FP
w:socio	cHU:
w:soin	K9Hi
w:soit	YVV=
w:sola	?WHP
w:solito	H;;l
w:solo	a9QC
w:somme	B_W?
w:son	g.9M
w:sono	7P_E
w:sonst	aW;D
w:sont	;Z8S
w:sous	ON9Y
w:souscrit	JMaA
w:später	AIEd
w:staat	XB:a
w:stand	F=>j
w:standard	bGI@
w:statt	E8UU
w:stesse	aLEC
w:still	HF<j
w:stillschweigend	ZL@O
w:stoppen	bBX:
w:stuurt	b<DE
w:sua	WC_@
w:subject	D@7k
w:suffit	aGIB
w:sul	fD3M
w:suo	UB6d
w:superada	IG9g
w:sur	OJ3a
w:sus	ID?^
w:suspenso	EBHg
w:tag	DLEc
w:take	<+Mw
w:tard	NV.W
w:tardar	GD>a
w:tarif	@E<n
w:tarjeta	KHaB
w:tauschen	IEJc
w:tegen	_?3P
w:tegenbericht	[J?P
w:telken	a?KK
w:tell	N6@c
w:tempo	5UL[
w:ten	HN9]
w:tenant	R@CY
w:tenemo	@GDg
w:tenzij	b>?K
w:term	CHp6
w:termijn	e?PB
w:termina	?:TV
w:terminate	>KKa
w:terug	E?Bh
w:tevoren	V;4T
w:textform	]C9R
w:than	E=7n
w:thank	KKAc
w:the	G>Q]
w:them	GJIa
w:then	R@KU
w:there	Va;I
w:there's	CLEe
w:they	_:1K
w:this	:UPU
w:ti	>E<l
w:tien	B?ZL
w:tiene	54Pc
w:time	Ha3U
w:toch	N<Ad
w:told	<A>j
w:tomador	UH<R
w:ton	WCc:
w:tous	L@Dg
w:tout	>26v
w:toute	[7VE
w:transcurrido	J[;N
w:tras	[<BQ
w:trascorsi	D4Ap
w:tribunal	IO=]
w:tu	R8^F
w:tutto	R6MW
w:término	aB[<
w:u	>XWH
w:uit	=>Mb
w:uiterlijk	UI?U
w:un	cV>A
w:una	H;M^
w:und	UH_@
w:under	<EWT
w:unles	lKF;
w:unpaid	I]=J
w:uns	h-IE
w:unter	h>E=
w:us	V2:b
w:use	CIGf
w:uso	JDf=
w:uw	O/N]
w:va	a=>T
w:vale	;SYI
w:vanaf	;V2a
w:vanno	T=>b
w:vanzelf	??k8
w:vast	A?bF
w:vencimiento	af*>
w:vengono	GBBg
w:verhuurder	4HDl
w:verlengd	aCRA
w:verlängerung	DD7g
w:versement	?aBE
w:verser	JqJ/
w:versé	C:Fh
w:vertragsende	QBAa
w:verzekerd	@CJa
w:verzug	@ZJN
w:vi	XV]9
w:via	a4ZA
w:viene	Y:8Z
w:vigencia	PAi7
w:vigente	;EXU
w:vigueur	JI@b
w:vincolo	>DZL
w:visit	=GFi
w:vol	a9SP
w:voldoen	OgN9
w:volta	=G8q
w:vom	I.Qb
w:voor	O0aM
w:vooraf	GR9^
w:voorhand	f@:B
w:voortgezet	SH2_
w:vorher	N3D[
w:vos	N/Be
w:votre	]'cA
w:vraagt	?8Ep
w:vuole	gBP8
w:vóór	QJ9_
w:wait	ZH:T
w:want	iE<;
w:warn	HEAa
w:warranty	KF@e
w:was	86P]
w:we	U96_
w:we'll	0WaL
w:weer	N;Ba
w:wegen	NBAa
w:weiter	H?H_
w:weitere	GHAc
w:wenn	[O9N
w:wer	R<8W
w:werden	=S=^
w:weten	O7:Z
w:where	NI>a
w:which	G<O^
w:who	d[:<
w:wie	SL,X
w:wij	>FIa
w:will	@PH_
w:winter	[Ie6
w:wir	?a9[
w:within	9W<Y
w:without	CX<W
w:wollen	gII:
w:worden	L/4l
w:would	JI?^
w:writ	a;MF
w:written	eC<F
w:wurde	NBaC
w:während	JBGe
w:x	>?1p
w:ya	N6LZ
w:year	t@K1
w:you	E<U]
w:you're	LAaD
w:your	K@aI
w:zahlbar	F^@F
w:zahlung	?^HI
w:zeggen	SW6O
w:zelf	G?Ha
w:zich	L<<e
w:zij	QI9Z
w:zijn	W_5G
w:zit	SBb>
w:zonder	LC9c
w:zu	0a4X
w:zugang	D^@H
w:zum	qL9:
w:zur	8H>e
w:{x}	O8kE
w:¤	0UOY
w:à	YZ=K
w:ça	MZ?X
w:è	N7H_
w:écrit	T8TN
w:été	22]Z
w:être	E.@w
w:überweisen	<eI?`,
};
