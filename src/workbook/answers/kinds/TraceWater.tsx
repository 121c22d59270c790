/*
 * Takes the way of the water either as a drawn line or as two plant parts tapped in order.
 * `pointing` switches the picture and the buttons together, so only the answer that belongs to the
 * current picture can be submitted: `path` from the pad or `pointSequence` from the diagram.
 */
import { useState } from 'react';
import { both } from '../../../content/workbook/bothLanguages';
import type { Spot } from '../../../lib/fingerAreas';
import { PlantDiagram } from '../../pictures/PlantDiagram';
import { AnswerButton, AnswerText, BesidePicture, CheckButton, useAnswering, type AnsweringProps } from '../answering';
import { WaterPathPad } from '../WaterPathPad';

const texts = {
  checkPath: both('Check my path', 'मेरा रास्ता जाँचें'),
  selected: both('Selected parts: ', 'चुने भाग: '),
  checkPoints: both('Check my points', 'मेरे चुने भाग जाँचें'),
  again: both('Choose again', 'फिर चुनो'),
  rough: both('A rough path is fine. Drawing precision is not scored.', 'मोटा-मोटा रास्ता ठीक है। सुंदर रेखा बनाने के अंक नहीं हैं।'),
  point: both('Point at two parts instead', 'बदले में दो भाग दिखाओ'),
  draw: both('Draw instead', 'बदले में रेखा खींचो'),
};

/** The water's way is drawn, or two parts are pointed at. */
export function TraceWater({ onSubmit }: AnsweringProps) {
  const { disabled, language } = useAnswering();
  const [pointing, setPointing] = useState(false);
  // The pad reports its line through `onChange`. The button needs two points, the fewest that
  // `judgeWaterPath` accepts as a line.
  const [path, setPath] = useState<readonly Spot[]>([]);
  const [parts, setParts] = useState<readonly string[]>([]);
  // Parts are added in the order of the taps, since the direction is part of the answer. The slice
  // keeps the first two, so a third tap changes nothing until the child chooses again.
  const picture = pointing ? (
    <PlantDiagram transfer question={!disabled} language={language} onPart={(part) => setParts((before) => [...before, part].slice(0, 2))} />
  ) : (
    <WaterPathPad disabled={disabled} onChange={setPath} language={language} />
  );
  return (
    <BesidePicture picture={picture}>
      {pointing ? (
        <>
          <AnswerText text={texts.selected} then={parts.join(' → ')} look="small" />
          <CheckButton text={texts.checkPoints} disabled={parts.length < 2} onPress={() => onSubmit({ pointSequence: parts })} />
          <AnswerButton text={texts.again} icon="refresh-outline" variant="ghost" onPress={() => setParts([])} />
        </>
      ) : (
        <AnswerButton text={texts.checkPath} icon="checkmark-circle-outline" disabled={path.length < 2} onPress={() => onSubmit({ path })} />
      )}
      <AnswerText text={texts.rough} look="small" />
      <AnswerButton
        text={pointing ? texts.draw : texts.point}
        icon={pointing ? 'pencil-outline' : 'hand-left-outline'}
        variant="secondary"
        onPress={() => {
          setPointing(!pointing);
          // Pointing starts with no parts each time, so one left from an earlier try can't become
          // the first of a new pair.
          setParts([]);
        }}
      />
    </BesidePicture>
  );
}
